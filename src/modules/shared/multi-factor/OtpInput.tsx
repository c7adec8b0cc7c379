import { useEffect, useEffectEvent } from 'react';
import { PINInput } from '@/design-system/pin-input/PINInput';
import { PIN_INPUT_PATTERN } from '@/design-system/pin-input/pinCode';
import { MfaFormType, readErrorRecord, readText } from './records';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';
import { usePromptAnswer } from './usePromptAnswer';

const ONE_TIME_PASSWORD = {
  length: 6,
  pattern: PIN_INPUT_PATTERN.NUMERIC,
  pinVisibility: true,
  inputMode: 'numeric',
} as const;
const IDENTITY_NUMBER = {
  length: 4,
  pattern: PIN_INPUT_PATTERN.ALPHANUMERIC,
  pinVisibility: false,
  inputMode: 'text',
} as const;

/** The boxes for the code; the last character sends it. */
export function OtpInput({ label }: { label: string }) {
  const { formType, meta, pin, formStatus, errMessage, setPin, resetErrMessage } = useMultiFactorFormStore();
  const answerPrompt = usePromptAnswer();
  const prefix = readText(meta?.otpPrefix);

  const submit = useEffectEvent(async (code: string) => {
    const { attempt, setLoading, verification, complete, startAgain } = useMultiFactorFormStore.getState();
    const isDropped = () => useMultiFactorFormStore.getState().attempt !== attempt;
    setLoading(true);
    try {
      const answer = await answerPrompt(code);
      if (isDropped()) return;
      if (formType === MfaFormType.GET_MFA_CODE) verification(answer);
      else complete(answer);
    } catch (failure) {
      if (!isDropped()) startAgain(readErrorRecord(failure));
    }
  });

  // Not at once: the call that checks a code takes it from the form as it was last drawn.
  useEffect(() => {
    if (pin) void submit(pin);
  }, [pin]);

  return (
    <PINInput
      {...(formType === MfaFormType.VERIFY_IDENTITY ? IDENTITY_NUMBER : ONE_TIME_PASSWORD)}
      type="CircleSolid"
      value={pin}
      status={formStatus}
      errMessage={errMessage}
      prefixText={prefix && `${prefix} -`}
      aria-label={label}
      getDigitAriaLabel={(index, length) => `${label} ${index + 1}/${length}`}
      onChange={resetErrMessage}
      onComplete={setPin}
    />
  );
}
