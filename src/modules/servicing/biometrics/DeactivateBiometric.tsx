/*
 * Asks the client to confirm, switches the biometric log-in off for this device, and then goes to
 * the success page or shows an error. While the request runs, a full-page loader takes the place
 * of the question, so the answer cannot be given again. The question also steps aside while an
 * error dialog is pending, and returns once that is closed, so the client can retry or cancel. The
 * type of biometrics decides the texts, the reported result and the success route.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Dialog } from '@/design-system/dialog/Dialog';
import { CommonError } from '@/icons/CommonError';
import { IllustrationTouch } from '@/icons/IllustrationTouch';
import { useDxaBiometricDisable } from '@/modules/login/biometrics/useDxaBiometricDisable';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { FullPageLayer } from '@/modules/shared/frame/FullPageLayer';
import { BiometricType } from '@/services/bridge/records';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { reportPoorInternet } from '@/services/http/reportPoorInternet';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { compactDialog } from '../common/dialogPlacement';
import { GenericLoader } from '../common/GenericLoader';
import { SuccessResultType } from '../common/SuccessResultType';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import styles from './DeactivateBiometric.module.css';

/** Asks whether to switch the biometric log-in off, and does so. */
export function DeactivateBiometric() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.deactivateBiometric' });
  const { goto, back } = useRouterDirection(useNavigate());
  const isFace = useDxaBiometricType(BiometricType.FACE).biometricType === BiometricType.FACE;
  const { getDeviceUUID } = useDeviceInfo();
  const { disable } = useDxaBiometricDisable();
  const { showErrorDialog, showErrorDialogFromError } = useApiErrorDialog();
  const { isBusy, submit } = useSubmission();
  // The kind of result is fixed at rendering, from the same `isFace` that later picks the route,
  // so report and page agree.
  const reportSuccess = useSuccessReport(
    isFace ? SuccessResultType.DEACTIVATE_BIOMETRIC_FACE : SuccessResultType.DEACTIVATE_BIOMETRIC_TOUCH,
  );
  // Being the newer one, the question would cover an error that waits for its answer.
  const isTelling = useGlobalComponentsStore((state) => state.pendingActionDialogs.length > 0);
  const leave = () => back();

  const deactivate = () =>
    submit(async (isWanted) => {
      // Covers the device lookup as well as the call, so a failure of either ends in the same
      // handling.
      try {
        const deviceId = await getDeviceUUID();
        // Without an identifier there is no device to name, so the general error is shown and no
        // request is sent.
        if (!deviceId) return showErrorDialog();
        const answer = await disable({ deviceId });
        // A refusal can arrive as an ordinary answer instead of an exception, so the flag in the
        // body has to be checked too. On success the new page replaces this one in the history,
        // and going back does not lead to the question again.
        if (!answer.data.isSuccess) showErrorDialogFromError(answer);
        else
          reportSuccess(isWanted, () =>
            goto(`/deactivate-biometric/${isFace ? 'face' : 'touch'}-success`, { replace: true }),
          );
      } catch (error) {
        // Of a poor connection the call has told by itself, as long as this page was open.
        const wasTold = isWanted() && reportPoorInternet(error, () => {});
        // Keeps the client from being told twice. With the page still open, a poor connection has
        // already been reported and is skipped here. Once the client has left, `isWanted()` is
        // false, so the error is shown here whatever its cause.
        if (!wasTold) showErrorDialogFromError(error);
      }
    });

  // Comes before the dialog, so question and loader are never on the screen together.
  if (isBusy) {
    return (
      <FullPageLayer className={styles.layer} aria-label={t('dialogAriaLabel')}>
        <GenericLoader />
      </FullPageLayer>
    );
  }
  return (
    <Dialog
      {...compactDialog}
      isOpen={!isTelling}
      icon={isFace ? <CommonError aria-hidden /> : <IllustrationTouch aria-hidden />}
      title={t(isFace ? 'faceIdTitle' : 'touchIdTitle')}
      dialogAriaLabel={t('dialogAriaLabel')}
      backAriaLabel={t('goBack')}
      enableKeyboardNavigation
      onClose={leave}
      actions={[
        { label: t('cancel'), type: 'overlaySecondary', onClick: leave },
        { label: t('yes'), type: 'overlayPrimary', onClick: deactivate },
      ]}
    />
  );
}
