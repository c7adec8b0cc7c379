import { Market } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';

/** How long passwords and user names may be in the current market. */
export function useInputRules() {
  const { getMarket } = useEnvContext();
  return getMarket() === Market.TW
    ? { required: true, min: 6, max: 12 }
    : { required: true, min: 8, max: 16 };
}
