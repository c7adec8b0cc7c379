import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { deploymentSettings } from '@/services/settings';

/** Where the present environment's chat service listens. */
export function getChatAddresses() {
  const { production, test } = deploymentSettings.chatHosts;
  const service = `${useConfigStore.getState().getEnv() === Envs.PROD ? production : test}/mxchat`;
  return {
    phone: {
      moxtraDomain: service,
      moxtraMep: `${service}/zvb-integration/api/v1`,
      moxtraApi: `${service}/v1`,
    },
    browser: { frame: `${service}/zvb`, script: `${service}/zvb/js/mep.js` },
  };
}
