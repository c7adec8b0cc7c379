import type { TFunction } from 'i18next';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import type { FormLegacyRule } from '@/design-system/legacy-form/formLegacyRules';
import { PASSWORD_LIMITS } from '@/modules/shared/change-credential/passwordLimits';

interface TextLimits {
  min: number;
  max: number;
  /** One character that may not stand in the text. */
  forbidden: RegExp;
}

const USERNAME: TextLimits = { min: 6, max: 16, forbidden: /\W/ };
const SPECIAL_CHARACTERS = PASSWORD_LIMITS.specialCharacters.replace(/[\\\]^-]/g, '\\$&');
const PASSWORD: TextLimits = {
  ...PASSWORD_LIMITS,
  forbidden: new RegExp(`[^A-Za-z0-9${SPECIAL_CHARACTERS}]`),
};

const hasLength = ({ length }: string, { min, max }: TextLimits) => length >= min && length <= max;

function keepAllowed(text: string, { forbidden, max }: TextLimits): string {
  return text.replace(new RegExp(forbidden, 'g'), '').slice(0, max);
}

function createRules(t: TFunction) {
  const required: FormLegacyRule = { required: true, message: t('pages.validationMessage.requiredField') };
  const describe = (key: string, { min, max }: TextLimits) =>
    t(`pages.account-modification.${key}`, { min, max });
  const usernameLength = describe('usernameLengthValidation', USERNAME);
  const usernameRules: FormLegacyRule[] = [
    required,
    { min: USERNAME.min, message: usernameLength },
    { max: USERNAME.max, message: usernameLength },
    { pattern: /^\w*$/, message: describe('usernameAlphanumericValidation', USERNAME) },
  ];
  const validatePassword = async (value: unknown): Promise<void> => {
    if (typeof value !== 'string' || value === '') return;
    if (!hasLength(value, PASSWORD)) throw new Error(describe('passwordLengthValidation', PASSWORD));
    if (PASSWORD.forbidden.test(value)) {
      throw new Error(describe('passwordAlphanumericValidation', PASSWORD));
    }
  };
  return { usernameRules, passwordRules: [required, { validator: validatePassword }] };
}

const operations = {
  getUsernameInputConfig: () => USERNAME,
  getPasswordInputConfig: () => PASSWORD,
  validateUserIdByRules: (userId: string): boolean =>
    hasLength(userId, USERNAME) && !USERNAME.forbidden.test(userId),
  /** An empty password passes: whether one is required is another question. */
  validatePasswordByValidator: (password: string): boolean =>
    password === '' || (hasLength(password, PASSWORD) && !PASSWORD.forbidden.test(password)),
  /** What a field keeps of an entered text. */
  transformUsernameInput: (text: string): string => keepAllowed(text, USERNAME),
  transformUserCodeInput: (text: string): string => keepAllowed(text, USERNAME),
  transformPasswordInput: (text: string): string => keepAllowed(text, PASSWORD),
};

/** What a user name and a password may look like at the log-in. New ones have stricter rules of their own. */
export function useDxaFormConfiguration() {
  const { t } = useTranslation();
  return useMemo(() => {
    const { usernameRules, passwordRules } = createRules(t);
    return {
      ...operations,
      getUsernameInputRules: usernameRules,
      getPasswordInputRules: passwordRules,
      getUserCodeInputRules: () => usernameRules,
    };
  }, [t]);
}
