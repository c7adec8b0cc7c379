import { BASE_PATH } from '@/modules/shared/api';
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useCommonConfigSdk } from '@/services/bridge/useCommonConfigSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLocale } from '@/services/environment/useLocale';
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { DXA_API_PATHS } from '../api';
import { useDxaUserInfo } from '../log-in/useDxaUserInfo';
import { DXA_MARKET_FULL_NAME } from './marketFullNames';
import { useDxaNotificationPolling } from './useDxaNotificationPolling';

/** Hands the phone's own components their settings. In a browser every set-up fails with a line in the console. */
export function useDxaPluginConfig() {
  const { getMarket } = useEnvContext();
  const { getLocale } = useLocale();
  const { getConfig, isConfigEnabled } = useConfig();
  const { getPath } = useApiPath();
  const cfca = useCfcaSdk();
  const softToken = useSoftTokenSdk();
  const commonConfig = useCommonConfigSdk();
  const { removeUserInfo } = useDxaUserInfo();
  const { startNotificationPolling } = useDxaNotificationPolling();

  const setUp = async (service: string, run: () => Promise<void>): Promise<void> => {
    try {
      await run();
    } catch (error) {
      console.error(`[SDK Error] ${service} SDK Error`, describeFailure(error));
    }
  };

  const describeMarket = () => ({
    cslUrl: getConfig(ModuleName.COMMON).cslDomain ?? '',
    marketFullName: DXA_MARKET_FULL_NAME[getMarket()] ?? '',
  });

  return {
    /** The certificate-based token. A phone without one remembers nobody. */
    executeCFCAConfig: () =>
      setUp('CFCA', async () => {
        if (!isConfigEnabled(ModuleName.LOGIN, 'enableCFCA')) return;
        await cfca.config(describeMarket());
        if (!(await cfca.checkRegistrationStatus())) removeUserInfo();
      }),

    /** The soft token, and then the notifications that need it. */
    executeSoftTokenConfig: () =>
      setUp('SoftToken', async () => {
        if (!isConfigEnabled(ModuleName.LOGIN, 'enableSoftToken')) return;
        await softToken.config({
          ...describeMarket(),
          market: getMarket(),
          language: getLocale(),
          skipRegistrationSuccessSummary: isConfigEnabled(ModuleName.SERVICING, 'enableInboxNotification'),
          enableSecondaryDevice: isConfigEnabled(ModuleName.LOGIN, 'enableSoftTokenSecondaryDevice'),
        });
        await startNotificationPolling();
      }),

    /** What the phone app itself reads, with the addresses of its log service and its wallet. */
    executeCommonSdkConfig: () =>
      setUp('CommonConfig', async () => {
        const common = getConfig(ModuleName.COMMON);
        await commonConfig.config({
          common: { market: getMarket(), ...common },
          logService: {
            cslEndpoint: DXA_API_PATHS.LOGGER_CONTEXT,
            'X-Tenant': common.cslTenantId ?? '',
            endpoint: DXA_API_PATHS.LOGGER_CONTEXT,
          },
          zvApplePay: {
            useApollo: false,
            cryptoPath: getPath(BASE_PATH.DAILY_BANKING, DXA_API_PATHS.APPLE_WALLET_CRYPTO),
            provisionStatusPath: getPath(BASE_PATH.DAILY_BANKING, DXA_API_PATHS.APPLE_WALLET_PROVISION),
          },
        });
      }),
  };
}
