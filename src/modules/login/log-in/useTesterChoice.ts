import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';

export function useTesterChoice() {
  const { getConfigByKey } = useConfig();

  /** Settles tester mode anew; to be called at each log-in, before its call. It is for the tester's user id alone. */
  const chooseTesterMode = (userId: string): void => {
    const tester = getConfigByKey(ModuleName.LOGIN, 'testerUsername');
    useTesterModeStore.getState().setTesterMode(Boolean(tester) && userId === tester);
  };

  return { chooseTesterMode };
}
