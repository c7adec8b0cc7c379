/*
 * Shows a waiting page within ServicingFormPage: a moving drawing that screen readers skip, and
 * one line of text whose status role lets them announce it. No action is passed, so the page has
 * no button at its foot, and the client footer is turned off.
 */
import { useTranslation } from 'react-i18next';
import { dotLoadingAnimation } from '@/assets/animations/dotLoading';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import styles from './GenericLoader.module.css';
import { ServicingFormPage } from './ServicingFormPage';

interface GenericLoaderProps {
  /**
   * Passed on as it is; when it is left out, ServicingFormPage makes its back button go one step
   * back.
   */
  onBack?: () => void;
  /** Only the first is shown. */
  messages?: readonly string[];
}

/** A whole page that says that something is being done. */
export function GenericLoader({ onBack, messages }: GenericLoaderProps) {
  const { t } = useTranslation();
  return (
    <ServicingFormPage onBack={onBack} hasClientFooter={false}>
      <div className={styles.animationGroup}>
        <AnimationPlayer
          className={styles.successAnimation}
          animationData={dotLoadingAnimation}
          aria-hidden
        />
        <p className={styles.loadingMessage} role="status">
          {messages?.[0] ?? t('components.generic-loader.messages.processing')}
        </p>
      </div>
    </ServicingFormPage>
  );
}
