import type { ReactNode } from 'react';
import { DxaBrandLogo } from '@/assets/login/DxaBrandLogo';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { PageLayoutWithBg } from './PageLayoutWithBg';
import styles from './WebLoginLayout.module.css';

interface WebLoginLayoutProps {
  /** The buttons at the page's head. */
  actions?: ReactNode;
  notice?: ReactNode;
  insights?: ReactNode;
  /** The log-in card. */
  children: ReactNode;
  isSpacious?: boolean;
}

/**
 * The log-in page in a browser. What arrives late has its place, so that the card stays where the client has begun to
 * use it.
 */
export function WebLoginLayout({ actions, notice, insights, children, isSpacious }: WebLoginLayoutProps) {
  return (
    <PageLayoutWithBg isWebLayout>
      <div className={joinClasses(styles.wrapper, isSpacious && styles.spacious)}>
        <header className={styles.header}>
          <DxaBrandLogo className={styles.logo} color="white" role="img" aria-label="Kestrova Private Bank" />
          <div className={styles.actions}>{actions}</div>
        </header>
        <div className={styles.notice}>{notice}</div>
        <main className={styles.card}>{children}</main>
        <div className={styles.insights}>{insights}</div>
      </div>
    </PageLayoutWithBg>
  );
}
