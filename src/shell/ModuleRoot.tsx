import { Suspense, use, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { Spinner } from '@/design-system/spinner/Spinner';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/logging/useReportLog';
import type { LazyRoot } from './LazyRoot';
import styles from './ModuleRoot.module.css';
import { Notice } from './Notice';

/** Draws a module once its code is there. When it can't be had, or fails, the rest of the page goes on. */
export function ModuleRoot({ root }: { root: LazyRoot }) {
  const [attempt, setAttempt] = useState(0);
  const { reportLog } = useReportLog(ModuleName.CORE);
  const retry = () => {
    root.forget();
    setAttempt(attempt + 1);
  };
  return (
    <ErrorBoundary key={attempt} reportLog={reportLog} fallback={<NotLoaded onRetry={retry} />}>
      <Suspense fallback={<Spinner variant="lightSecondary" className={styles.waiting} />}>
        <Content root={root} />
      </Suspense>
    </ErrorBoundary>
  );
}

function Content({ root }: { root: LazyRoot }) {
  // What was fetched ahead appears at once. Settled when mounted, since a change would start the module anew.
  const [Fetched] = useState(() => root.component);
  return Fetched ? <Fetched /> : <Awaited root={root} />;
}

function Awaited({ root }: { root: LazyRoot }) {
  const Component = use(root.fetch());
  return <Component />;
}

function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'modules.not-loaded' });
  return (
    <Notice title={t('title')} message={t('message')}>
      <Button onClick={onRetry}>{t('retry')}</Button>
    </Notice>
  );
}
