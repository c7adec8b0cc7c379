import { useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { TextLink } from '@/design-system/link/TextLink';
import { CoinBell } from '@/icons/CoinBell';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import { LoadingOverlay } from '../../common/LoadingOverlay';
import { useSubmission } from '../../common/useSubmission';
import { CloseButton } from '../CloseButton';
import { useInboxNotificationAvailability } from '../inbox/useInboxNotificationAvailability';
import { NotificationRoutes } from '../NotificationRoutes';
import { useIsRegistered } from '../registration/useIsRegistered';
import { useNotificationRegistration } from '../registration/useNotificationRegistration';
import { useNotificationTerms } from '../registration/useNotificationTerms';
import { useNotificationNavigation } from '../useNotificationNavigation';
import styles from './ManageNotification.module.css';
import { SwitchItem } from './SwitchItem';

/** The switch that registers this phone for notices, or ends its registration. */
export function ManageNotification() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.notification.manageNotification' });
  const { openPage, goBack } = useNotificationNavigation();
  const { choose } = useDialogChoice();
  const { askToAgree, showTerms } = useNotificationTerms();
  const { isRegistered, readAgain } = useIsRegistered();
  const { inboxNotificationAvailable, showInboxNotificationDisableDialog } =
    useInboxNotificationAvailability();
  const { doNotificationRegistration, doNotificationDeregistration } = useNotificationRegistration();
  const { submit } = useSubmission();
  const [isTurningOff, setTurningOff] = useState(false);

  const confirmTurningOff = () =>
    choose(
      {
        icon: <CoinBell width={240} height={240} />,
        title: t('confirm-dialog.title'),
        content: t('confirm-dialog.content'),
      },
      [
        { label: t('confirm-dialog.action.no'), type: 'overlaySecondary', answer: false },
        { label: t('confirm-dialog.action.yes'), type: 'overlayPrimary', answer: true },
      ],
      false,
    );

  const turn = (isOn: boolean) =>
    submit(async (isWanted) => {
      const isSure = await (isOn ? askToAgree() : confirmTurningOff());
      if (!isSure || !isWanted()) return;
      setTurningOff(!isOn);
      try {
        await (isOn ? doNotificationRegistration() : doNotificationDeregistration());
        await readAgain();
      } catch {
        if (isWanted()) openPage(NotificationRoutes.REGISTRATION_RESULT, { isError: 'Y' });
      } finally {
        setTurningOff(false);
      }
    });

  return (
    <div className={styles.notification__container}>
      <header className={styles.notification__header}>
        <h1>{t('title')}</h1>
        <CloseButton className={styles.close} onClick={goBack} />
      </header>
      <h2 className={styles.subtitle}>{t('subtitle')}</h2>
      <SwitchItem
        title={t('toggle')}
        isSwitchChecked={isRegistered}
        onSwitchChange={inboxNotificationAvailable ? turn : showInboxNotificationDisableDialog}
      />
      <p className={styles.text}>{t('description')}</p>
      <p className={styles.text}>
        <Trans t={t} i18nKey="tips" components={{ a: <TextLink onClick={showTerms} /> }} />
      </p>
      {isTurningOff && <LoadingOverlay />}
    </div>
  );
}
