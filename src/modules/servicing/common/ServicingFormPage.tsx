import type { CSSProperties, ReactNode, SyntheticEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { PillButton } from '@/design-system/button/PillButton';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { FullPageLayer } from '@/modules/shared/frame/FullPageLayer';
import { SidebarBackButton } from '@/modules/shared/frame/SidebarBackButton';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import frame from './formFrame.module.css';
import { LoadingOverlay } from './LoadingOverlay';
import { PageHeading } from './PageHeading';
import styles from './ServicingFormPage.module.css';

/** The one button at the foot of a page. Enter in a field presses it too. */
interface PageAction {
  label: string;
  onPress: () => unknown;
  isDisabled?: boolean;
  isSecondary?: boolean;
}

interface ServicingFormPageProps {
  /** The heading on the card. */
  title?: string;
  subtitle?: ReactNode;
  /** A heading beside the back button, for a page whose card has none. */
  barTitle?: string;
  /** One step back unless given. */
  onBack?: () => void;
  action?: PageAction;
  /** Covers the page, and keeps its action from being taken again. */
  isBusy?: boolean;
  /** Its content is on its way: the client footer, which would have to move, waits too. */
  isWaiting?: boolean;
  progressPercent?: number;
  /** Between the parts of the card, in px. */
  contentGap?: number;
  hasClientFooter?: boolean;
  className?: string;
  children?: ReactNode;
}

/** The frame of the module's forms and lists: a bar with the way back, a card that scrolls, one action. */
export function ServicingFormPage({
  title,
  subtitle,
  barTitle,
  onBack,
  action,
  isBusy = false,
  isWaiting = false,
  progressPercent,
  contentGap = 28,
  hasClientFooter = true,
  className,
  children,
}: ServicingFormPageProps) {
  const { t } = useTranslation();
  const { back } = useRouterDirection(useNavigate());

  const submit = (event: SyntheticEvent) => {
    event.preventDefault();
    if (action && !action.isDisabled && !isBusy) action.onPress();
  };

  const header = (
    <header className={styles.header}>
      <SidebarBackButton label={t('pages.common.back')} onClick={onBack ?? (() => back())} />
      {barTitle && <h1 className={styles.barTitle}>{barTitle}</h1>}
    </header>
  );

  return (
    <PageLayout variant="gradient" className={className} safeAreaBottomClassName={frame.safeAreaBottom}>
      <form
        className={frame.frame}
        style={{ '--progress': progressPercent } as CSSProperties}
        noValidate
        aria-busy={isBusy || isWaiting}
        onSubmit={submit}
      >
        <FormLayout
          customHeader={header}
          content={{ progressPercent, contentGap }}
          footer={action && { customContent: <ActionButton {...action} /> }}
        >
          {title && <PageHeading title={title} subtitle={subtitle} />}
          {children}
          {hasClientFooter && !isWaiting && (
            <div className={frame.clientFooter}>
              <LandingClientFooter />
            </div>
          )}
        </FormLayout>
      </form>
      {/* The overlay stops fingers and the mouse; the layer takes the keyboard from the form, and gives it back. */}
      {isBusy && (
        <FullPageLayer
          className={styles.busy}
          aria-label={t('components.generic-loader.messages.processing')}
        >
          <LoadingOverlay />
        </FullPageLayer>
      )}
    </PageLayout>
  );
}

function ActionButton({ label, isDisabled, isSecondary }: PageAction) {
  return (
    <PillButton
      type="submit"
      variant={isSecondary ? 'lightSecondary' : 'lightPrimary'}
      size={useIsDesktopWidth() ? 'large' : 'small'}
      className={joinClasses(styles.action, isDisabled && styles.submitButtonDisabled)}
      isFullWidth
      isDisabled={isDisabled}
    >
      {label}
    </PillButton>
  );
}
