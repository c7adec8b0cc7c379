import { ModuleName } from '@/services/configuration/moduleName';
import { LANDING_PATH_PREFIX } from '@/services/navigation/navigationTarget';

const { HOLDINGS, PAYMENT, INVEST, DISCOVER, SERVICING } = ModuleName;
const MODULE_ROOTS = [HOLDINGS, PAYMENT, INVEST, DISCOVER, SERVICING].map(
  (name) => `${LANDING_PATH_PREFIX}/${name}`,
);

const isModuleRootPath = (path: string): boolean => MODULE_ROOTS.includes(path);

/** The tab that a `from` names, encoded or not; nothing for any other place. */
export function readModuleRoot(from: unknown): string | undefined {
  if (typeof from !== 'string') return undefined;
  try {
    const path = decodeURIComponent(from);
    return isModuleRootPath(path) ? path : undefined;
  } catch {
    return undefined;
  }
}
