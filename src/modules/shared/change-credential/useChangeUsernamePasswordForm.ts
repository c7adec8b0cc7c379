import { useTranslation } from 'react-i18next';
import { z } from 'zod';
import { type FormInstance, useForm, VALIDATION_MODE } from '@/design-system/schema-form/useForm';
import { useInputRules } from './useInputRules';
import { useTWValidateRules, useValidateRules } from './useValidateRules';

const passwordValues = z.object({ oldPass: z.string(), newPass: z.string(), confirmPass: z.string() });
const usernameValues = z.object({
  oldUsrName: z.string(),
  newUsrName: z.string(),
  confirmUsrName: z.string(),
  password: z.string(),
});
export type PasswordValues = z.infer<typeof passwordValues>;
export type UsernameValues = z.infer<typeof usernameValues>;
export type PasswordForm = FormInstance<PasswordValues>;
export type UsernameForm = FormInstance<UsernameValues>;

/** Puts each message on its field; an empty one means that the field is right. */
function report(context: z.core.$RefinementCtx, messages: Readonly<Record<string, string>>): void {
  for (const [field, message] of Object.entries(messages)) {
    if (message) context.addIssue({ code: 'custom', path: [field], message });
  }
}

/** The forms of a new password and of a new user name. A field's own rule speaks before its comparison with others. */
export function useChangeUsernamePasswordForm() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules' });
  const { min } = useInputRules();
  const password = useValidateRules();
  const username = useTWValidateRules();

  const passwordSchema = passwordValues.superRefine(({ oldPass, newPass, confirmPass }, context) => {
    const mismatch = confirmPass === newPass ? '' : t('change-password.form.error-message.confirm-pass');
    report(context, {
      oldPass: password.validateOldPassHandler(oldPass, min),
      newPass: password.validateNewPassHandler(newPass, min),
      confirmPass: password.validateConfirmPassHandler(confirmPass, min) || mismatch,
    });
  });

  const usernameSchema = usernameValues.superRefine((values, context) => {
    const { oldUsrName, newUsrName, confirmUsrName } = values;
    const mismatch =
      confirmUsrName === newUsrName ? '' : t('change-username.form.error-message.confirm-UsrName');
    const repetition =
      newUsrName === oldUsrName ? t('change-username.form.error-message.same-as-old-usr-name') : '';
    report(context, {
      oldUsrName: username.twValidateOldUsrName(oldUsrName),
      newUsrName: username.twValidateNewUsrName(newUsrName) || repetition,
      confirmUsrName: username.twValidateConfirmUsrName(confirmUsrName) || mismatch,
      password: username.twValidatePass(values.password),
    });
  });

  return {
    passwordSchema,
    passwordForm: useForm({ schema: passwordSchema, mode: VALIDATION_MODE.ON_TOUCHED }),
    usernameSchema,
    usernameForm: useForm({ schema: usernameSchema, mode: VALIDATION_MODE.ON_TOUCHED }),
  };
}
