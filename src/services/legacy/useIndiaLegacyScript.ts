/*
 * Builds the script text that logs a client in to the legacy application in India and then moves
 * it to a page. The hook only collects getters; the two builders it returns read the stores and
 * the configuration when they are called. The text of the setup has to come before that of the
 * navigation, which is the order in which `useLegacyView` joins them.
 */
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { ModuleName } from '../configuration/moduleName';
import { useConfig } from '../configuration/useConfig';
import { useRsaEncryptionConfig } from '../crypto/useRsaEncryptionConfig';
import { useLegacyContext } from '../session/useLegacyContext';
import { useRestContext } from '../session/useRestContext';
import { useUserContext } from '../session/useUserContext';
import type { LegacyNavigation } from './LegacyNavigation';
import { buildNavigationScript, buildSetupScript, type LegacyOperations } from './legacyScript';

const CHANNEL_ID = 'HXNVRD';

/**
 * A page without an entry gives an empty navigation script. `ADD_BILLER` has none here, so the
 * script ends after `login`; `ADD_PAYEE` adds a call of `navigateToAddPayee`.
 */
const OPERATIONS: LegacyOperations = {
  CARD_PAYMENT: 'navigateToCardPayment',
  OWN_ACCOUNT_TRANSFER: 'navigateToOwnAccountsTransfer',
  // The legacy application spells it so.
  ONE_TIME_TRANSFER: 'navigateToOneTimeTrasnfer',
  ADD_PAYEE: 'navigateToAddPayee',
  MANAGE_MMIDS: 'navigateToManageMMIDs',
  PAY_TO_MY_PAYEES: 'navigateToPayToMyPayees',
  RECURRING_DEPOSIT: 'navigateToRecurringDeposit',
};

export function useIndiaLegacyScript() {
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const { getKopaBaseUrl } = useBaseUrl();
  const { getUserCommonContext } = useUserContext();
  const { getLegacyContext } = useLegacyContext();
  const { getRestRequestHeader, getKopaNonce } = useRestContext();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();

  // The argument of `setupEnv`. Its keys go into the script as they are spelled here, so renaming
  // one changes what the legacy application receives.
  const getSetupEnv = () => ({
    kopaUrl: getKopaBaseUrl(),
    channelID: CHANNEL_ID,
    TMOrgID: getConfigByKey(ModuleName.LOGIN, 'tmxOrgId'),
    adobeAnalyticsEnabled: isConfigEnabled(ModuleName.COMMON, 'adobeAnalyticsEnabled'),
    adobeLaunchUrl: getConfigByKey(ModuleName.COMMON, 'adobeLaunchUrl'),
    appRatingEnabled: isConfigEnabled(ModuleName.COMMON, 'appRatingEnabled'),
    appsFlyerEnabled: isConfigEnabled(ModuleName.COMMON, 'appsFlyerEnabled'),
  });

  const getLoginPayload = () => {
    const { userId, accessToken, refreshToken } = getUserCommonContext();
    // This nonce leaves as `securityNonce`. The field called `nonce` is another value, taken from
    // `getKopaNonce`; swapping them would still compile.
    const { nonce, exponent, modulus } = getRsaEncryptionConfig();
    // The client's id may be stored as `customerEbid` or `customerEBID`. The first wins unless it
    // is null or undefined, so an empty text there would hide the second.
    const legacy = getLegacyContext();
    return {
      userId,
      accessToken,
      refreshToken,
      securityNonce: nonce,
      e2eRsaExponent: exponent,
      e2eRsaModulus: modulus,
      nonce: getKopaNonce(),
      loginData: {
        customerId: legacy.customerId,
        customerEBID: legacy.customerEbid ?? legacy.customerEBID,
        loginSuccessCount: legacy.loginSuccessCount,
        sessionId: legacy.sessionId,
        securityCode: legacy.securityCode,
        customerIdType: legacy.customerIdType,
        customerName1: legacy.customerName1,
      },
      tmxUniqueSessionId: getRestRequestHeader()['TMX-SESSION-ID'],
      authType: legacy.typeOfAuth,
    };
  };

  // Read when it builds: the nonce changes with every answer of the back end.
  const buildIndiaSetupScript = (): string => buildSetupScript(getSetupEnv(), getLoginPayload());

  const buildIndiaNavigationScript = (target: LegacyNavigation, parameters?: object): string =>
    buildNavigationScript(OPERATIONS, target, parameters);

  return { buildIndiaSetupScript, buildIndiaNavigationScript };
}
