import { Component, type ErrorInfo, type ReactNode } from 'react';
import { LogLevel } from '@/services/bridge/records';
import { describeFailure } from '@/services/logging/describeFailure';
import type { useReportLog } from '@/services/reporting/useReportLog';

interface ErrorBoundaryProps {
  /** The log of the module that the screen belongs to. */
  reportLog: ReturnType<typeof useReportLog>['reportLog'];
  /** Takes the place of a screen that failed; without it the place stays empty. */
  fallback?: ReactNode | ((thrown: unknown) => ReactNode);
  children: ReactNode;
}

interface Failure {
  hasError: boolean;
  thrown?: unknown;
}

/** Keeps an error thrown while a part of the page is drawn from taking the rest down, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, Failure> {
  override state: Failure = { hasError: false };

  static getDerivedStateFromError(thrown: unknown): Failure {
    return { hasError: true, thrown };
  }

  override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo): void {
    const error = describeFailure(thrown);
    this.props.reportLog(
      `ErrorBoundary: ${error.message}`,
      { eventName: 'ErrorBoundary', error, errorInfo: { componentStack } },
      LogLevel.ERROR,
    );
  }

  override render(): ReactNode {
    const { fallback, children } = this.props;
    if (!this.state.hasError) return children;
    return typeof fallback === 'function' ? fallback(this.state.thrown) : fallback;
  }
}
