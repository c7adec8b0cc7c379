import type { ReactNode } from 'react';
import { LightOverWater } from '@/assets/login/LightOverWater';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './PageLayoutWithBg.module.css';

interface PageLayoutWithBgProps {
  isWebLayout: boolean;
  children?: ReactNode;
}

/** The log-in pages' full-screen frame and its picture. */
export function PageLayoutWithBg({ isWebLayout, children }: PageLayoutWithBgProps) {
  return (
    <PageLayout
      backgroundDrawing={
        <LightOverWater format={isWebLayout ? 'landscape' : 'portrait'} className={styles.picture} />
      }
      enableTopSafeArea={false}
      contentClassName={styles.contentArea}
    >
      <div className={joinClasses(styles.layoutContent, isWebLayout && styles.webLayoutContent)}>
        <div className={styles.mask} data-testid="desktop-bg-mask" aria-hidden="true" />
        <div className={styles.layoutChildren}>{children}</div>
      </div>
    </PageLayout>
  );
}
