import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRelvoRetryStore } from '../../stores/useRelvoRetryStore';

/** After so many failed starts the chat stays closed until the next log-in. Without a configured limit none is allowed. */
export function useRelvoRetry() {
  const maxRetryCount = Number(useConfig().getConfigByKey(ModuleName.SERVICING, 'moxtraRetryCount'));
  const { retryCount, setRetryCount } = useRelvoRetryStore();
  return {
    retryCount,
    incrementRetryCount: (): void => setRetryCount(retryCount + 1),
    isRetryAllowed: (): boolean => retryCount < maxRetryCount,
  };
}
