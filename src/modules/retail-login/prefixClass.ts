import { ModuleName } from '@/services/configuration/moduleName';
import { getCssPrefix } from '@/services/provider/scopeClasses';

/** The module's style scope, for what is drawn outside its root. */
export const LOGIN_PREFIX_CLASS = getCssPrefix(ModuleName.LOGIN);
