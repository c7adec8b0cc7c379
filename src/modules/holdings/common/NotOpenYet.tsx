import { useTranslation } from 'react-i18next';
import { PageWithTopBar } from '@/design-system/page-layout/PageWithTopBar';
import { CoinBell } from '@/icons/CoinBell';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import styles from './NotOpenYet.module.css';

/** Stands where a page of the module will be. */
export function NotOpenYet() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.common.notOpenYet' });
  return (
    <section className={styles.notice}>
      <CoinBell width={140} height={140} aria-hidden />
      <h1 className={styles.title}>{t('title')}</h1>
      <p className={styles.message}>{t('message')}</p>
    </section>
  );
}

/** The same over the home, in a frame that leads back. */
export function L2NotOpenYet({ onBack }: { onBack: () => void }) {
  useHideShellBars();
  return (
    <div className={styles.page}>
      <PageWithTopBar mode="L2" showBell={false} showChat={false} onBack={onBack}>
        <NotOpenYet />
      </PageWithTopBar>
    </div>
  );
}
