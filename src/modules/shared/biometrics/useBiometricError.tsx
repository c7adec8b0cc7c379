import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { AppSettingsType, BiometricType } from '@/services/bridge/records';
import { useAppSettingsSdk } from '@/services/bridge/useAppSettingsSdk';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDialogChoice } from '../dialogs/useDialogChoice';
import { useExternalLinkHandler } from '../frame/useExternalLinkHandler';
import { BiometricError } from './records';
import { SvgBiometricError } from './SvgBiometricError';

interface ErrorAction {
  /** Key of the button's text in the dialog's group. */
  name: string;
  type: 'overlaySecondary' | 'overlayPrimary';
  answer: boolean;
}

interface ErrorDialog {
  /** Where the dialog's texts stand. */
  group: string;
  actions: readonly ErrorAction[];
}

const secondary = (name: string, answer: boolean): ErrorAction => ({
  name,
  type: 'overlaySecondary',
  answer,
});
const primary = (name: string, answer: boolean): ErrorAction => ({ name, type: 'overlayPrimary', answer });

const SETTINGS = primary('settings', true);
const OK = [primary('ok', true)];
const RETRY_OR_OK = [secondary('retry', false), ...OK];

const REGISTER_FAIL: ErrorDialog = {
  group: 'register-fail',
  actions: [secondary('enable-later', true), primary('try-again', false)],
};
const GENERAL: ErrorDialog = { group: 'general-exception', actions: OK };

const DIALOGS = new Map<unknown, ErrorDialog>([
  [BiometricError.INACTIVE, { group: 'unavailable', actions: [secondary('enable-later', true), SETTINGS] }],
  [BiometricError.NOT_ENROLL, { group: 'not-enroll', actions: OK }],
  [BiometricError.ENROLLMENT_CHANGE, { group: 'enrollment-change', actions: OK }],
  [BiometricError.IDENTIFY_FAIL, { group: 'identify-fail', actions: RETRY_OR_OK }],
  [BiometricError.LOCK, { group: 'lock', actions: RETRY_OR_OK }],
  [BiometricError.CANCEL, { group: 'cancel', actions: [primary('enable-later', true)] }],
  [BiometricError.UNSUPPORTED, REGISTER_FAIL],
  [BiometricError.REGISTER_FAIL, REGISTER_FAIL],
  [BiometricError.NETWORK, { group: 'network', actions: OK }],
  [
    BiometricError.MAX_LIMIT,
    { group: 'max-limit', actions: [secondary('detach-all', true), primary('later', false)] },
  ],
]);

/** Tells the client why biometrics failed, and the caller what he wants to do about it. */
export function useBiometricError() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.biometric' });
  const { getType } = useBiometricSdk();
  const { open } = useAppSettingsSdk();
  const { isIOSNative } = useDeviceInfo();
  const { handleLinkClick } = useExternalLinkHandler();
  const { choose } = useDialogChoice();

  const openSettings = async () => {
    try {
      await open(AppSettingsType.APP);
    } catch (error) {
      console.error("The app's settings did not open:", describeFailure(error));
    }
  };

  const handleBiometricError = async (
    error: unknown,
    detail?: { description?: string | undefined },
  ): Promise<boolean> => {
    const type = await getType();
    const key = t(`key.${isIOSNative ? type : BiometricType.BIOMETRIC}`);
    const { group, actions } = DIALOGS.get(error) ?? GENERAL;
    const isNetwork = error === BiometricError.NETWORK;
    const description = isNetwork && detail?.description?.trim() ? detail.description : undefined;

    return choose(
      {
        icon: isNetwork ? <CommonError /> : <SvgBiometricError />,
        title: t(`error.${group}.title`, { key }),
        content: description ?? t(`error.${group}.message`, { key }),
        ...(isNetwork && { parseTextAsHTML: true, onMessageClick: handleLinkClick }),
      },
      actions.map((action) => ({
        label: t(`error.${group}.action.${action.name}`),
        type: action.type,
        answer: action.answer,
        onClick: action === SETTINGS ? openSettings : undefined,
      })),
      // Whoever did not answer neither tries again nor gives up his other devices.
      error !== BiometricError.MAX_LIMIT,
    );
  };

  return { handleBiometricError };
}
