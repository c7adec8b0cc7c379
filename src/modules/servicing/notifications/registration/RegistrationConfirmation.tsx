import { Trans, useTranslation } from 'react-i18next';
import { TextLink } from '@/design-system/link/TextLink';
import { useAcceptanceReport } from '@/modules/shared/dialogs/useAcceptanceReport';
import { compactDialog } from '../../common/dialogPlacement';
import { GreyPage } from '../../common/GreyPage';
import { useSubmission } from '../../common/useSubmission';
import { NotificationRoutes } from '../NotificationRoutes';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { RegistrationFooter } from './RegistrationFooter';
import styles from './registration.module.css';
import { RegistrationResultState } from './registrationResultState';
import { useNotificationRegistration } from './useNotificationRegistration';
import { useNotificationTerms } from './useNotificationTerms';
import { useRegistrationNavigation } from './useRegistrationNavigation';

/** Tells what the client is about to turn on, and does it. */
export function RegistrationConfirmation() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.notification.confirmation' });
  const { t: tResult } = useTranslation(undefined, { keyPrefix: 'pages.notification.registration-result' });
  const { openPage, goBack } = useNotificationNavigation();
  const { doNotificationRegistration } = useNotificationRegistration();
  const { showTerms } = useNotificationTerms();
  const { submit } = useSubmission();
  const { reportAcceptance, reportRefusal } = useAcceptanceReport();
  useRegistrationNavigation();

  const getLateReport = (state: RegistrationResultState) => ({
    ...compactDialog,
    title: tResult(`${state}.title`),
    content: tResult(`${state}.body`),
    button: tResult(`${state}.button`),
  });

  const turnOn = () =>
    submit(async (isWanted) => {
      const { REGISTRATION_RESULT } = NotificationRoutes;
      try {
        await doNotificationRegistration();
      } catch {
        const openFailure = () => openPage(REGISTRATION_RESULT, { isError: 'Y' });
        return reportRefusal(isWanted, openFailure, getLateReport(RegistrationResultState.ERROR));
      }
      const openSuccess = () => openPage(REGISTRATION_RESULT);
      reportAcceptance(isWanted, openSuccess, getLateReport(RegistrationResultState.SUCCESS_INBOX));
    });

  return (
    <GreyPage backLabel={t('title')}>
      <div className={styles.registrationPage}>
        <div className={styles.body}>
          <p>{t('guidance')}</p>
          <h2 className={styles.heading}>{t('alert-type.title')}</h2>
          <div className={styles.typeCard}>
            <p className={styles.typeTitle}>{t('alert-type.marketing.title')}</p>
            <p className={styles.small}>{t('alert-type.marketing.description')}</p>
          </div>
          <h2 className={styles.heading}>{t('notes.title')}</h2>
          <p className={styles.small}>
            <Trans t={t} i18nKey="notes.content" components={{ a: <TextLink onClick={showTerms} /> }} />
          </p>
        </div>
        <RegistrationFooter cancel={t('cancel')} proceed={t('turnOn')} onCancel={goBack} onProceed={turnOn} />
      </div>
    </GreyPage>
  );
}
