import type { TFunction } from 'i18next';
import { z } from 'zod';
import type { FormInstance } from '@/design-system/schema-form/useForm';
import { findUserNameFault, USERNAME_MAX_LENGTH, USERNAME_MIN_LENGTH } from './userNameRules';

/** What the client chooses. Who only replaces a forgotten password keeps his user name. */
export interface CredentialValues {
  passkey: string;
  username?: string;
}

export interface CredentialFormProps {
  loginForm: Pick<FormInstance<CredentialValues>, 'resetForm'>;
}

const passwordOnly = z.object({ passkey: z.string() });

/** The password's own rules are listed beside its field, so the schema takes any text. */
export function buildCredentialSchema(
  t: TFunction,
  hasUserName: boolean,
): z.ZodType<CredentialValues, CredentialValues> {
  if (!hasUserName) return passwordOnly;
  return passwordOnly.extend({
    username: z.string().superRefine((userName, { addIssue }) => {
      const fault = findUserNameFault(userName);
      if (fault) addIssue(t(fault, { min: USERNAME_MIN_LENGTH, max: USERNAME_MAX_LENGTH }));
    }),
  });
}
