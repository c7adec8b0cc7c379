import { useTranslation } from 'react-i18next';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { InlineFeedBack } from '@/design-system/text-input/InlineFeedBack';
import { CheckCircle } from '@/icons/CheckCircle';
import { DeviceMobile } from '@/icons/DeviceMobile';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { BiometricType } from '@/services/bridge/records';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { BiometricIcon } from '../biometrics/BiometricIcon';
import { isSessionOver } from '../common/apiErrors';
import { PageHeading } from '../common/PageHeading';
import { SwitchRow } from '../common/SwitchRow';
import { useSubmission } from '../common/useSubmission';
import { useFidoSwitch } from './useFidoSwitch';
import { useZvKeyErrorDialog } from './useZvKeyErrorDialog';
import { useZvKeyStatus, type ZvKeyStatus } from './useZvKeyStatus';
import styles from './ZvKeyUpgraded.module.css';

interface ZvKeyUpgradedProps {
  zvKeyStatus: ZvKeyStatus;
  /** Reads the status again. */
  onRefresh: () => void;
}

/** The settings of a phone that is the client's security device. */
export function ZvKeyUpgraded({ zvKeyStatus, onRefresh }: ZvKeyUpgradedProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.zvKey' });
  const { biometricType } = useDxaBiometricType();
  const fido = useFidoSwitch(zvKeyStatus.fidoFlag === true);
  const { setActiveDevice } = useZvKeyStatus();
  const { getDeviceUUID } = useDeviceInfo();
  const showError = useZvKeyErrorDialog();
  const { isBusy, submit } = useSubmission();
  const method = { key: t(`key.${biometricType}`) };

  const activate = () =>
    submit(async (isWanted) => {
      try {
        await setActiveDevice({ deviceId: await getDeviceUUID() });
        if (isWanted()) onRefresh();
      } catch (error) {
        if (isSessionOver(error)) return;
        console.error('Device activation failed:', describeFailure(error));
        showError();
      }
    });

  return (
    <>
      <FullScreenLoading loading={isBusy} appendToRoot />
      <PageHeading title={t('pageTitle')} />
      {biometricType !== BiometricType.UNSUPPORTED && (
        <>
          <SwitchRow
            isCard
            icon={<BiometricIcon type={biometricType} />}
            label={t('biometricAuthenticationTitle', method)}
            description={t('biometricAuthenticationDesc', method)}
            isOn={fido.isOn}
            isDisabled={fido.isBusy}
            onPress={fido.toggle}
          />
          <hr className={styles.sectionDivider} />
        </>
      )}
      {zvKeyStatus.active ? (
        <div className={styles.deviceActive}>
          <h2 className={styles.title}>{t('transactionVerifyTitle')}</h2>
          <InlineFeedBack
            variant="success"
            icon={<CheckCircle aria-hidden />}
            message={t('receiveVerificationMessage')}
          />
        </div>
      ) : (
        <SwitchRow
          isCard
          icon={<DeviceMobile width={24} height={24} aria-hidden />}
          label={t('transactionVerifyTitle')}
          description={t('transactionVerifyDesc')}
          isOn={false}
          onPress={activate}
        />
      )}
    </>
  );
}
