import { type ReactNode, Suspense, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate } from 'react-router';
import { Button } from '@/design-system/button/Button';
import { Spinner } from '@/design-system/spinner/Spinner';
import type { ModuleName } from '@/services/configuration/moduleName';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useReportLog } from '@/services/reporting/useReportLog';
import { isSessionOpen } from '@/services/session/useAuthStatusStore';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { ErrorBoundary } from '../internet/ErrorBoundary';
import { isPageServed } from './isPageServed';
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
  const hasRetried = useRef(false);
  const boundary = useRef<ErrorBoundary>(null);
  const { pathname } = useLocation();
  const isOpen = useIsOpen();
  const { isRunning, run } = useOneAtATime();
  const { reportLog } = useReportLog(module);

  // biome-ignore lint/correctness/useExhaustiveDependencies: where it holds several pages, a failure ends with its own
  useEffect(
    () => () => {
      if (boundary.current?.state.hasError) setAttempt((present) => present + 1);
    },
    [pathname],
  );

  const retryAfter = async (thrown: unknown) => {
    if (thrown instanceof CodeNotFetchedError && !(await isFetched(thrown))) {
      // A deployment may have removed the file, and only a new page knows the new names. It ends the session.
      if (hasRetried.current && (await isPageServed()) && isOpen()) window.location.reload();
      hasRetried.current = true;
      return;
    }
    setAttempt(attempt + 1);
  };

  return (
    <ErrorBoundary
      key={attempt}
      ref={boundary}
      reportLog={reportLog}
      fallback={(thrown) => (isRunning ? waiting : renderFailure(() => void run(() => retryAfter(thrown))))}
    >
      <Suspense fallback={waiting}>{children}</Suspense>
    </ErrorBoundary>
  );
}

const isFetched = ({ fetchAgain }: CodeNotFetchedError) =>
  fetchAgain().then(
    () => true,
    () => false,
  );

function Waiting() {
  return (
    <div className={SHARED_MODULE_SCOPE}>
      <Spinner variant="lightSecondary" className={styles.waiting} />
    </div>
  );
}

function PageNotOpened({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.failure' });
  const { back, goto } = useRouterDirection(useNavigate());
  // Behind the log-out lies the page of a session that has ended.
  const leave = () => (isSessionOpen() ? back() : goto('/'));
  return (
    <Notice title={t('page-title')} message={t('page-message')}>
      <Button onClick={onRetry}>{t('retry')}</Button>
      <Button variant="lightSecondary" className={styles.back} onClick={leave}>
        {t('back')}
      </Button>
    </Notice>
  );
}
