import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { FlagValue } from '@/services/environment/configEntry';
import type { loginConfig } from './config';

export type LoginSetting = keyof typeof loginConfig;

/** Reads the log-in's section by keys that the compiler knows, at the moment of the call. */
export function useLoginSettings() {
  const { getConfigByKey } = useConfig();
  const getSetting = (key: LoginSetting): string => getConfigByKey(ModuleName.LOGIN, key) ?? '';
  return { getSetting, isOn: (key: LoginSetting): boolean => getSetting(key) === FlagValue.Y };
}
