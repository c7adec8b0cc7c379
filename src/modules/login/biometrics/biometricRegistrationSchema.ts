import { z } from 'zod';
import { PASSWORD_LIMITS } from '@/modules/shared/change-credential/passwordLimits';

export const BIO_REG_USERNAME_MAX_LENGTH = 16;
export const BIO_REG_BANK_ID_MAX_LENGTH = 7;

export interface BiometricRegistrationForm {
  /** For relationship managers the bank id. */
  username: string;
  password: string;
}

export function createBiometricRegistrationSchema(
  requiredMessage: string,
  numericMessage: string,
  isManager: boolean,
): z.ZodType<BiometricRegistrationForm, BiometricRegistrationForm> {
  const required = z.string().min(1, requiredMessage);
  return z.object({
    username: isManager
      ? required.max(BIO_REG_BANK_ID_MAX_LENGTH).regex(/^\d*$/, numericMessage)
      : required.max(BIO_REG_USERNAME_MAX_LENGTH),
    password: required.max(PASSWORD_LIMITS.max),
  });
}
