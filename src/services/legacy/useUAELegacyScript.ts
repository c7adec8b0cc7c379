/*
 * Builds the script text that logs a client in to the legacy application in the Emirates and moves
 * it to a page. The returned builders read the stores through getters at the moment of the call.
 * Setup text goes first, navigation text after it.
 */
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { useLegacyContext } from '../session/useLegacyContext';
import { useRestContext } from '../session/useRestContext';
import { useUserContext } from '../session/useUserContext';
import type { LegacyNavigation } from './LegacyNavigation';
import { buildNavigationScript, buildSetupScript, type LegacyOperations } from './legacyScript';

/**
 * Pages that are not listed, such as `ADD_PAYEE`, give an empty navigation script, and the client
 * stays where the log-in leads.
 */
const OPERATIONS: LegacyOperations = {
  ADD_BILLER: 'navigateToAddBiller',
  BILL_PAYMENT: 'navigateToBillPayment',
  ONE_TIME_BILL_PAYMENT: 'navigateToOneTimeBillPayment',
  CARD_PAYMENT: 'navigateToCardPayment',
  SCHEDULE_TRANSFER: 'navigateToScheduleTransfer',
};

export function useUAELegacyScript() {
  const { getKopaBaseUrl } = useBaseUrl();
  const { getUserCommonContext } = useUserContext();
  const { getLegacyContext } = useLegacyContext();
  const { getKopaNonce } = useRestContext();

  const buildUAESetupScript = (): string => {
    // Client id and names come from the user context here, while India's payload takes them from
    // the legacy context.
    const { userId, customerId, customerName1, customerName2, accessToken } = getUserCommonContext();
    const { sessionId, securityCode } = getLegacyContext();
    return buildSetupScript(
      { kopaUrl: getKopaBaseUrl() },
      {
        userId,
        customerId,
        customerName1,
        customerName2,
        accessToken,
        sessionId,
        securityCode,
        nonce: getKopaNonce(),
      },
    );
  };

  const buildUAENavigationScript = (target: LegacyNavigation, parameters?: object): string =>
    buildNavigationScript(OPERATIONS, target, parameters);

  return { buildUAESetupScript, buildUAENavigationScript };
}
