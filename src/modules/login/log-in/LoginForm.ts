import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';

/** What the log-in's hooks need of the form on their page: a failed attempt empties it. */
export interface LoginFormProps {
  loginForm?: Pick<FormLegacyInstance, 'resetFields'>;
}
