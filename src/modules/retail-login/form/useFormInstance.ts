import { z } from 'zod';
import { type FormInstance, useForm, VALIDATION_MODE } from '@/design-system/schema-form/useForm';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';
import { type FormRule, formValidation } from './formValidation';
import { useFormConfiguration } from './useFormConfiguration';

export type Credentials = Record<'username' | 'userCode' | 'password', string>;

export type LoginFormInstance = FormInstance<Credentials>;

/** What the hooks of a log-in take; the pre-login page has no form. */
export interface WithLoginForm {
  loginForm?: Pick<LoginFormInstance, 'getValues' | 'resetForm'>;
}

const { validateFormItem } = formValidation();

const createField = (rules: readonly FormRule[]) =>
  z.string().superRefine((value, context) => {
    const message = validateFormItem(value, rules);
    if (message) context.addIssue({ code: 'custom', message });
  });

/** A field that the page does not ask for has no rules. */
function useCredentialsForm(asks: { username: boolean; userCode: boolean }) {
  const { isOn } = useLoginSettings();
  const rules = useFormConfiguration(useEnvContext().getMarket());
  const loginSchema = z.object({
    username: createField(asks.username ? rules.getUsernameInputRules() : []),
    userCode: createField(asks.userCode ? rules.getUserCodeInputRules() : []),
    password: createField(rules.getPasswordInputRules()),
  });
  const form: LoginFormInstance = useForm({
    schema: loginSchema,
    mode: VALIDATION_MODE.ON_CHANGE,
    showInlineError: isOn('enableLoginFieldInlineErrorMsg'),
  });
  return { form, loginSchema };
}

/** The phone's form: a remembered client types no user name. */
export function useFormInstance() {
  const returningCustomer = useLoginStore((state) => state.returningCustomer);
  const { isOn } = useLoginSettings();
  return useCredentialsForm({ username: !returningCustomer, userCode: isOn('enableUserCode') });
}

export const useDesktopFormInstance = () => useCredentialsForm({ username: true, userCode: false });
