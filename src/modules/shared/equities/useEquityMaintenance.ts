import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { toStandInAddress } from '@/services/mock/standInAddress';
import { deploymentSettings } from '@/services/settings';
import { describeEquityMaintenance, type EquityMaintenanceState } from './equityMaintenance';

const OPEN: EquityMaintenanceState = {
  isUnderMaintenance: false,
  maintenanceWindow: '',
  maintenanceMessage: '',
};
/** Milliseconds after which the client no longer waits for an answer. */
const PATIENCE = 5000;

/** Asks whether trading in equities rests at the moment. What cannot be learnt closes nothing. */
async function checkEquityMaintenance(): Promise<EquityMaintenanceState> {
  const isProduction = useConfigStore.getState().getEnv() === Envs.PROD;
  const path = isProduction ? '/sg/dxa/settings.json' : '/sg/dxa/nonprod/settings.json';
  const equityMaintenanceURL = deploymentSettings.origins.staticFiles + path;
  try {
    const response = await fetch(toStandInAddress(equityMaintenanceURL), {
      cache: 'no-cache',
      signal: AbortSignal.timeout(PATIENCE),
    });
    if (!response.ok) {
      console.error(`[EquityMaintenance] Failed to fetch config: ${response.status} ${response.statusText}`);
      return OPEN;
    }
    return describeEquityMaintenance(await response.json(), useLocaleStore.getState().getLocale());
  } catch (error) {
    console.error('[EquityMaintenance] Error fetching maintenance config:', describeFailure(error));
    return OPEN;
  }
}

const operations = { checkEquityMaintenance };

export const useEquityMaintenance = () => operations;
