import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { isFields } from '@/services/unknownValues';
import styles from './MultiFactorPage.module.css';
import { useResendOtp } from './promptCalls';
import { MfaCodeField, MfaFormType, OtpType, readErrorRecord } from './records';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

/** Has a new code sent, after a while and only so many times. */
export function ResendButton() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.multi-factor-form.resend' });
  const { getConfig } = useConfig();
  const { otpResendLimitation = '1', otpResendPeriod = '30' } = getConfig(ModuleName.COMMON);
  const period = Number(otpResendPeriod);
  const formType = useMultiFactorFormStore((form) => form.formType);
  const resend = useResend();
  const [resendCount, setResendCount] = useState(0);
  const [countdown, setCountdown] = useState(period);

  useEffect(() => {
    if (countdown <= 0) return;
    const timer = setTimeout(() => setCountdown(countdown - 1), 1000);
    return () => clearTimeout(timer);
  }, [countdown]);

  if (formType === MfaFormType.VERIFY_IDENTITY || resendCount >= Number(otpResendLimitation)) return null;
  if (countdown > 0) return <p className={styles.resend}>{t('countdown', { countdown })}</p>;
  return (
    <button
      type="button"
      className={styles.resend}
      onClick={async () => {
        await resend();
        setResendCount(resendCount + 1);
        setCountdown(period);
      }}
    >
      {t('action')}
    </button>
  );
}

function useResend(): () => Promise<void> {
  const { executeResendOtp } = useResendOtp();

  return async () => {
    const form = useMultiFactorFormStore.getState();
    const { type } = form.verificationConfig;
    if (form.formType === MfaFormType.GET_MFA_CODE && type === OtpType.CSL) {
      // Repeated without a code, the refused call itself makes the back end send a new one.
      form.verification({ field: MfaCodeField[form.codeType], value: '' });
      return;
    }

    const isDropped = () => useMultiFactorFormStore.getState().attempt !== form.attempt;
    form.setLoading(true);
    try {
      const { additionalField } = (await executeResendOtp({ type })) ?? {};
      if (isDropped()) return;
      if (additionalField) {
        form.updateMeta(isFields(additionalField.meta) ? additionalField.meta : { additionalField });
      }
      form.startAgain();
    } catch (failure) {
      if (!isDropped()) form.startAgain(readErrorRecord(failure));
    }
  };
}
