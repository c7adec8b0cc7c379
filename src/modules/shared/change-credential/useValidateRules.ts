import { useTranslation } from 'react-i18next';
import { Market } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useUserContext } from '@/services/session/useUserContext';
import {
  currentPasswordChecks,
  findFault,
  newPasswordChecks,
  taiwanConfirmationChecks,
  taiwanCurrentPasswordChecks,
  taiwanCurrentUserNameChecks,
  taiwanNewPasswordChecks,
  taiwanNewUserNameChecks,
} from './credentialRules';
import { useChangeCredentialStore } from './useChangeCredentialStore';

/** Gives what is wrong with a value, as a text; an empty one when nothing is. */
type Validate = (value: string, min: number) => string;

/** The password rules of every market but Taiwan. */
function useINValidateRules() {
  const { t } = useTranslation(undefined, {
    keyPrefix: 'shared-modules.change-password.form.rules-error-message',
  });
  const createRule =
    (checks: typeof newPasswordChecks): Validate =>
    (value, min) => {
      const fault = findFault(checks, value, { min });
      if (fault === 'min-content') return `${t('min-content-prefix')} ${min} ${t('min-content-suffix')}`;
      return fault ? t(fault) : '';
    };

  return {
    validateOldPassHandler: createRule(currentPasswordChecks),
    validateNewPassHandler: createRule(newPasswordChecks),
    validateConfirmPassHandler: createRule(newPasswordChecks),
  };
}

/** Taiwan's password rules, and the rules of user names everywhere. */
export function useTWValidateRules() {
  const type = useChangeCredentialStore(({ credentialType }) => credentialType) ?? 'password';
  const { t } = useTranslation(undefined, {
    keyPrefix: `shared-modules.change-${type}.form.rules-error-message`,
  });
  const { getUserCommonContext } = useUserContext();
  const createRule = (checks: typeof taiwanNewPasswordChecks) => (value: string) => {
    const fault = findFault(checks, value, { userId: getUserCommonContext().userId });
    return fault ? t(fault) : '';
  };

  return {
    validateOldPassHandler: createRule(taiwanCurrentPasswordChecks),
    validateNewPassHandler: createRule(taiwanNewPasswordChecks),
    validateConfirmPassHandler: createRule(taiwanConfirmationChecks),
    twValidateOldUsrName: createRule(taiwanCurrentUserNameChecks),
    twValidateNewUsrName: createRule(taiwanNewUserNameChecks),
    twValidateConfirmUsrName: createRule(taiwanConfirmationChecks),
    twValidatePass: createRule(taiwanCurrentPasswordChecks),
  };
}

/** The password rules of the current market. */
export function useValidateRules() {
  const ofIndia = useINValidateRules();
  const ofTaiwan = useTWValidateRules();
  const { getMarket } = useEnvContext();
  return getMarket() === Market.TW ? ofTaiwan : ofIndia;
}
