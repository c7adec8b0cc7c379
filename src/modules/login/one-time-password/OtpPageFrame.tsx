import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { MaintenanceIllustration } from '@/assets/login/MaintenanceIllustration';
import { Dialog } from '@/design-system/dialog/Dialog';
import { PINInput } from '@/design-system/pin-input/PINInput';
import { useForm } from '@/design-system/schema-form/useForm';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { DXAFormLayout } from '../credentials/DXAFormLayout';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import type { OtpDetails } from '../stores/useCredentialModeStore';
import styles from './OtpPageFrame.module.css';
import type { OtpPageState } from './useOtpPage';

/** A refusal in the client's language. */
interface OtpFailureWording {
  message: string | undefined;
  isDialogOpen: boolean;
  dialog: { title: string; content: string; button: string } | undefined;
}

interface OtpPageFrameProps {
  page: OtpPageState;
  /** In place of the page's own failure, for a module with other texts and rules. */
  wording?: OtpFailureWording;
  /** Where the code went, as far as the page may say. */
  sentTo: Pick<OtpDetails, 'maskedMobileNumber' | 'maskedEmailId'>;
  progressPercent: number;
  isLoading: boolean;
  /** Receives the digits as soon as every box is filled. */
  onComplete: (code: string) => void;
  onResend: () => void;
  onClose: () => void;
  /** After the dialog for a code that no other attempt can save. */
  onGiveUp: () => void;
  className?: string;
}

/** The page on which the client types a one-time password. It brings its styles along wherever it is mounted. */
export function OtpPageFrame({
  page,
  wording,
  sentTo,
  progressPercent,
  isLoading,
  onComplete,
  onResend,
  onClose,
  onGiveUp,
  className,
}: OtpPageFrameProps) {
  const { t } = useTranslation();
  const form = useForm();
  const { message, isDialogOpen, dialog } = wording ?? wordFailure(page, t);
  const title = t('pages.otp.title');
  // It may have told of a lost connection: then the code is typed anew.
  const hasDialog = useGlobalComponentsStore(({ pendingActionDialogs }) => pendingActionDialogs.length > 0);

  return (
    <div className={`${DXA_LOGIN_PREFIX_CLASS} otp-entry-page`}>
      <DXAFormLayout
        className={className}
        form={form}
        progressPercent={progressPercent}
        formTitle={title}
        formSubtitle={<Recipients {...sentTo} />}
        showFooter={false}
        isLoading={isLoading}
        onCloseIconClick={onClose}
        customFormItems={
          <div className={styles.code}>
            <PINInput
              key={page.attempt}
              allowAutoFocus={!hasDialog}
              type="CircleSolid"
              className={styles.boxes}
              status={message ? 'error' : 'none'}
              errMessage={message || undefined}
              aria-label={title}
              getDigitAriaLabel={(index, length) => `${title} ${index + 1}/${length}`}
              onComplete={(code) => {
                if (!isLoading) onComplete(code);
              }}
            />
            <button type="button" className={styles.resend} disabled={!page.canResend} onClick={onResend}>
              {t('pages.otp.resendCode')}
            </button>
          </div>
        }
      />
      <Dialog
        isOpen={isDialogOpen}
        appendToRoot
        prefixClassName={DXA_LOGIN_PREFIX_CLASS}
        icon={<MaintenanceIllustration width={240} height={240} />}
        title={dialog?.title}
        content={dialog?.content}
        actions={[
          {
            label: dialog?.button,
            type: 'overlayPrimary',
            onClick: () => {
              page.closeDialog();
              onGiveUp();
            },
          },
        ]}
      />
    </div>
  );
}

function wordFailure(
  { failure: { message, dialog }, isDialogOpen }: OtpPageState,
  t: TFunction,
): OtpFailureWording {
  const word = (key: string) => t(`error.common.${key}`);
  return {
    message: message && word(message),
    isDialogOpen,
    dialog: dialog && {
      title: word(dialog.title),
      content: word(dialog.content),
      button: word('error-modal.action.ok'),
    },
  };
}

function Recipients({ maskedMobileNumber, maskedEmailId }: OtpPageFrameProps['sentTo']) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.otp' });
  return (
    <>
      {t('subTitle')} <br />
      {t('mobileNumber')}
      <span className={styles.recipient}>
        {t('maskedMobilePlaceholder')}
        {maskedMobileNumber}
      </span>{' '}
      <br />
      {t('emailAddress')}
      <span className={styles.recipient}>{maskedEmailId}</span>
    </>
  );
}
