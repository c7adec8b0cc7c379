import { useTranslation } from 'react-i18next';
import { Market } from '@/services/environment/environment';
import type { FormRule } from './formValidation';
import { type InputConfig, PASSWORD_INPUTS, USER_CODE_INPUT, USERNAME_INPUTS } from './inputConfigs';
import { useAdditionalValidator } from './useAdditionalValidator';

const filterWith =
  ({ replace, max }: InputConfig) =>
  (value: string) =>
    value.replace(replace, '').slice(0, max);

/** What a market's credentials may look like: limits, rules with their messages, and filters for every keystroke. */
export function useFormConfiguration(market: Market) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login.field-error' });
  const { isValidUserName } = useAdditionalValidator();
  const isTaiwan = market === Market.TW;

  const username: InputConfig = {
    ...(USERNAME_INPUTS[market] ?? USERNAME_INPUTS.other),
    ...(isTaiwan && { validator: (value) => (isValidUserName(value) ? '' : t('default')) }),
  };
  const password = PASSWORD_INPUTS[market] ?? PASSWORD_INPUTS.other;

  const createRules = ({ min, max, pattern, validator }: InputConfig, requiredKey: string): FormRule[] => {
    const say = (key: string) => (isTaiwan ? t(key) : undefined);
    return [
      { required: true, message: say(requiredKey) },
      { max, message: say('length') },
      { min, message: say('length') },
      { pattern, message: say('default') },
      { validator },
    ];
  };

  return {
    getUserCodeInputConfig: () => USER_CODE_INPUT,
    getUsernameInputConfig: () => username,
    getPasswordInputConfig: () => password,
    getUserCodeInputRules: () => createRules(USER_CODE_INPUT, 'required-user-code'),
    getUsernameInputRules: () => createRules(username, 'required-user-name'),
    getPasswordInputRules: () => createRules(password, 'required-passcode'),
    transformUserCodeInput: filterWith(USER_CODE_INPUT),
    transformUsernameInput: filterWith(username),
    transformPasswordInput: filterWith(password),
  };
}
