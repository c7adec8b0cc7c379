/*
 * Puts a page's content between a bar with a back button and the client footer, which scrolls in
 * as the last part of the content. The caller can add a picture behind the page and a footer of
 * the form layout, but the way back is fixed: one step through the router. Unlike
 * ServicingFormPage it has no form element and no busy state, so its children handle their own
 * presses and waiting.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import settingsBackground from '@/assets/servicing/settingsBackground.png?inline';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import type { FormLayoutFooterRecord } from '@/design-system/form-layout/formLayoutRecords';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { ArrowLeft } from '@/icons/ArrowLeft';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import frame from './formFrame.module.css';
import styles from './ServicingLayout.module.css';

interface ServicingLayoutProps {
  /**
   * Switches only the layout's variant between 'image' and 'none'; the picture and its style are
   * handed over in both cases.
   */
  backGroundEnabled?: boolean;
  /**
   * Replaces the common word for going back; only a missing label falls back to it, an empty one
   * is kept.
   */
  backLabel?: string;
  footer?: FormLayoutFooterRecord;
  children?: ReactNode;
}

/**
 * Stands outside the component so that every render passes the same object.
 */
const BACKGROUND_STYLE = { minHeight: 'auto', height: 220 };

/** The frame of the pages that hold a few switches. */
export function ServicingLayout({ backGroundEnabled, backLabel, footer, children }: ServicingLayoutProps) {
  const { t } = useTranslation();
  const { back } = useRouterDirection(useNavigate());

  const header = (
    <header className={styles.header}>
      <button type="button" className={styles.backButton} onClick={() => back()}>
        <ArrowLeft width={24} height={24} aria-hidden />
        {backLabel ?? t('pages.common.back')}
      </button>
    </header>
  );

  return (
    <PageLayout
      variant={backGroundEnabled ? 'image' : 'none'}
      backgroundImageSrc={settingsBackground}
      backgroundImageStyle={BACKGROUND_STYLE}
      className={styles.page}
      safeAreaBottomClassName={frame.safeAreaBottom}
    >
      <FormLayout className={frame.frame} customHeader={header} content={{ contentGap: 20 }} footer={footer}>
        {children}
        <div className={frame.clientFooter}>
          <LandingClientFooter />
        </div>
      </FormLayout>
    </PageLayout>
  );
}
