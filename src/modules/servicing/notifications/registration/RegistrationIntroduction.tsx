import { useEffect, useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { useSearchParams } from 'react-router';
import { Checkbox } from '@/design-system/choice/Checkbox';
import { Drawer } from '@/design-system/drawer/Drawer';
import { TextLink } from '@/design-system/link/TextLink';
import { useBrowser } from '@/services/bridge/useBrowser';
import { isMember } from '@/services/environment/environment';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { atRoot } from '../../common/dialogPlacement';
import { RegistrationSource, useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { RegistrationIllustration } from '../artwork/RegistrationIllustration';
import { NotificationRoutes } from '../NotificationRoutes';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { RegistrationFooter } from './RegistrationFooter';
import styles from './registration.module.css';
import { useIsRegistered } from './useIsRegistered';
import { useNotificationTerms } from './useNotificationTerms';
import { useOnce } from './useOnce';
import { useRegistrationNavigation } from './useRegistrationNavigation';

const SKIPPED = { skipInbox: 'Y' };

/** Invites the client to register this phone for notices. */
export function RegistrationIntroduction() {
  const { t } = useTranslation();
  const { openPage, goBack } = useNotificationNavigation();
  const { goToPostLoginHome } = useRegistrationNavigation();
  const { registrationSource, setRegistrationSource } = useCommunicationHubStore();
  const { isRegistered } = useIsRegistered();
  const source = useSearchParams()[0].get('source');

  useEffect(() => {
    if (isMember(RegistrationSource, source)) setRegistrationSource(source);
  }, [source, setRegistrationSource]);
  useEffect(() => {
    if (isRegistered) openPage(NotificationRoutes.REGISTRATION_RESULT, SKIPPED, { replace: true });
  }, [isRegistered, openPage]);

  const exit = useOnce(() => {
    if (registrationSource === RegistrationSource.SOFT_TOKEN_RELOGIN)
      openPage(NotificationRoutes.REGISTRATION_RESULT, SKIPPED);
    else if (registrationSource === RegistrationSource.LOGIN) goToPostLoginHome();
    else goBack();
  });

  return (
    <Drawer
      {...atRoot}
      show
      title={t('pages.notification.registration.title')}
      height="calc(95% - var(--zv-safe-area-inset-top))"
      customContent={<RegistrationIntroductionContent onCancelClick={exit} />}
      onClose={exit}
    />
  );
}

function RegistrationIntroductionContent({ onCancelClick }: { onCancelClick: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.notification' });
  const { open } = useBrowser();
  const { openPage } = useNotificationNavigation();
  const { askToAgree, showTerms } = useNotificationTerms();
  const { run } = useOneAtATime();
  const [hasAgreed, setAgreed] = useState(false);
  const proceed = useOnce(() => openPage(NotificationRoutes.REGISTRATION_CONFIRMATION));

  const links = {
    tncLink: <TextLink onClick={showTerms} />,
    privacyLink: <TextLink onClick={() => open(t('document.privacyStatement.link'))} />,
  };
  return (
    <div className={styles.registrationPage}>
      <div className={styles.body}>
        <h1 className={styles.pageTitle}>{t('registration.pageTitle')}</h1>
        <RegistrationIllustration className={styles.introIcon} aria-hidden />
        <p>
          <Trans t={t} i18nKey="registration.description" />
        </p>
        <Checkbox
          checked={hasAgreed}
          checkboxFillColor="var(--zv-blue-dark0)"
          enableAnnouncements={false}
          onChange={() => run(async () => setAgreed(!hasAgreed && (await askToAgree())))}
        >
          <span className={styles.tncLabel}>
            <Trans t={t} i18nKey="registration.termsAndConditions" components={links} shouldUnescape />
          </span>
        </Checkbox>
      </div>
      <RegistrationFooter
        cancel={t('registration.button.cancel')}
        proceed={t('registration.button.proceed')}
        canProceed={hasAgreed}
        onCancel={onCancelClick}
        onProceed={proceed}
      />
    </div>
  );
}
