import { useTranslation } from 'react-i18next';
import { IllustrationError } from '@/icons/IllustrationError';
import { BiometricError } from '@/modules/shared/biometrics/records';
import { type DialogChoice, useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';

interface ErrorDialog {
  /** Where the dialog's texts stand. */
  group: string;
  hasMessage?: boolean;
  /** Their labels are keys. */
  choices: readonly DialogChoice<boolean>[];
}

const secondary = (label: string, answer: boolean) => ({ label, type: 'overlaySecondary', answer });
const primary = (label: string, answer: boolean) => ({ label, type: 'overlayPrimary', answer });

const withOk = (group: string, answer = true): ErrorDialog => ({
  group,
  choices: [primary(`error.${group}.action.ok`, answer)],
});

const GENERAL = withOk('general-exception');
const REGISTER_FAIL = withOk('register-fail', false);

const DIALOGS: ReadonlyMap<string, ErrorDialog> = new Map([
  [
    BiometricError.INACTIVE,
    {
      group: 'identify-fail',
      choices: [secondary('localized-cancel', false), primary('error.identify-fail.action.ok', true)],
    },
  ],
  [BiometricError.NOT_ENROLL, withOk('not-enroll')],
  [BiometricError.ENROLLMENT_CHANGE, withOk('enrollment-change')],
  [BiometricError.IDENTIFY_FAIL, withOk('identify-fail')],
  [BiometricError.LOCK, withOk('lock')],
  [BiometricError.CANCEL, withOk('cancel', false)],
  [BiometricError.UNSUPPORTED, REGISTER_FAIL],
  [BiometricError.REGISTER_FAIL, REGISTER_FAIL],
  [BiometricError.NETWORK, { ...withOk('network'), hasMessage: false }],
  [
    BiometricError.MAX_LIMIT,
    {
      group: 'max-limit',
      choices: [
        secondary('error.max-limit.action.detach-all', true),
        primary('error.max-limit.action.later', false),
      ],
    },
  ],
]);

/** Tells the client why biometrics failed. */
export function useDxaBiometricError() {
  const { t } = useTranslation(undefined, { keyPrefix: 'biometric' });
  const { getType } = useBiometricSdk();
  const { choose } = useDialogChoice();

  const readType = async () => {
    try {
      return await getType();
    } catch (error) {
      console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
      return BiometricType.TOUCH;
    }
  };

  /** Waits until the client has answered; gives the value of the button. */
  const handleBiometricError = async (error: string): Promise<boolean> => {
    const isFace = (await readType()) === BiometricType.FACE;
    const key = t(isFace ? 'key.face' : 'key.touch');
    const { group, hasMessage = true, choices } = DIALOGS.get(error) ?? GENERAL;
    return choose(
      {
        icon: <IllustrationError />,
        title: t(`error.${group}.title`, { key }),
        content: hasMessage ? t(`error.${group}.message`, { key }) : undefined,
      },
      choices.map((choice) => ({ ...choice, label: t(choice.label) })),
      false,
    );
  };

  return { handleBiometricError };
}
