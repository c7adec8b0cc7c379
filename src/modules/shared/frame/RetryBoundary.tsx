import { type ReactNode, Suspense, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { Spinner } from '@/design-system/spinner/Spinner';
import type { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import { ErrorBoundary } from '../internet/ErrorBoundary';
import { CodeNotFetchedError } from './lazyPage';
import { Notice } from './Notice';
import styles from './RetryBoundary.module.css';
import { SHARED_MODULE_SCOPE } from './withPrefixProvider';

interface RetryBoundaryProps {
  /** Whose log hears of a failure. */
  module: ModuleName;
  /** In place of the notice that fills a page. */
  renderFailure?: (retry: () => void) => ReactNode;
  /** In place of the ring, while code is fetched. */
  waiting?: ReactNode;
  children: ReactNode;
}

/** Waits for what it holds. When that cannot be fetched or drawn, the rest of the page goes on and the client may try again. */
export function RetryBoundary({
  module,
  renderFailure = (retry) => <PageNotOpened onRetry={retry} />,
  waiting = <Waiting />,
  children,
}: RetryBoundaryProps) {
  const [attempt, setAttempt] = useState(0);
  const [wasNotFetched, setWasNotFetched] = useState(false);
  const { reportLog } = useReportLog(module);

  const retryAfter = (thrown: unknown) => {
    const isNotFetched = thrown instanceof CodeNotFetchedError;
    // A deployment may have removed the file, and only a new page knows the new names.
    if (isNotFetched && wasNotFetched) return window.location.reload();
    if (isNotFetched) thrown.forget();
    setWasNotFetched(isNotFetched);
    setAttempt(attempt + 1);
  };

  return (
    <ErrorBoundary
      key={attempt}
      reportLog={reportLog}
      fallback={(thrown) => renderFailure(() => retryAfter(thrown))}
    >
      <Suspense fallback={waiting}>{children}</Suspense>
    </ErrorBoundary>
  );
}

function Waiting() {
  return (
    <div className={SHARED_MODULE_SCOPE}>
      <Spinner variant="lightSecondary" className={styles.waiting} />
    </div>
  );
}

function PageNotOpened({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.failure' });
  return (
    <Notice title={t('page-title')} message={t('page-message')}>
      <Button onClick={onRetry}>{t('retry')}</Button>
    </Notice>
  );
}
