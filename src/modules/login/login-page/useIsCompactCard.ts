import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';

/** Some deployments need room for more beside the log-in card. */
export function useIsCompactCard(): boolean {
  const { isConfigEnabled } = useConfig();
  return ['enableIPV6AndInsurance', 'enableUserCode'].some((key) => isConfigEnabled(ModuleName.LOGIN, key));
}
