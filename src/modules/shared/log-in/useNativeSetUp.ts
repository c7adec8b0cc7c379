import type { CommonSdkConfig } from '@/services/bridge/records';
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useCommonConfigSdk } from '@/services/bridge/useCommonConfigSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLocale } from '@/services/environment/useLocale';
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { MarketFullName } from './marketFullNames';
import { useNotificationPolling } from './useNotificationPolling';

/** Never rejects: the log-in goes on without a service that failed. */
export async function setUpService(service: string, run: () => Promise<void>): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.error(`[SDK Error] ${service} SDK Error`, describeFailure(error));
  }
}

/** Hands the phone's own components their settings. In a browser every set-up fails with a line in the console. */
export function useNativeSetUp() {
  const { getMarket } = useEnvContext();
  const { getLocale } = useLocale();
  const { getConfig, isConfigEnabled } = useConfig();
  const { getPath } = useApiPath();
  const cfca = useCfcaSdk();
  const softToken = useSoftTokenSdk();
  const commonConfig = useCommonConfigSdk();
  const { startNotificationPolling } = useNotificationPolling();

  const describeMarket = () => ({
    cslUrl: getConfig(ModuleName.COMMON).cslDomain ?? '',
    marketFullName: MarketFullName[getMarket()] ?? '',
  });

  return {
    /** The certificate-based token, where the market has it; `goOn` runs once it is set up. */
    setUpCertificateToken: (goOn?: () => Promise<void>) =>
      setUpService('CFCA', async () => {
        if (!isConfigEnabled(ModuleName.LOGIN, 'enableCFCA')) return;
        await cfca.config(describeMarket());
        await goOn?.();
      }),

    /** The soft token, and then the notifications that need it. */
    setUpSoftToken: () =>
      setUpService('SoftToken', async () => {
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
    setUpPhoneApp: (logService: Pick<CommonSdkConfig['logService'], 'endpoint'> = {}) =>
      setUpService('CommonConfig', async () => {
        const common = getConfig(ModuleName.COMMON);
        await commonConfig.config({
          common: { market: getMarket(), ...common },
          logService: {
            cslEndpoint: SHARED_API_PATHS.LOGGER_CONTEXT,
            'X-Tenant': common.cslTenantId ?? '',
            ...logService,
          },
          zvApplePay: {
            useApollo: false,
            cryptoPath: getPath(BASE_PATH.DAILY_BANKING, SHARED_API_PATHS.APPLE_WALLET_CRYPTO),
            provisionStatusPath: getPath(BASE_PATH.DAILY_BANKING, SHARED_API_PATHS.APPLE_WALLET_PROVISION),
          },
        });
      }),
  };
}
