import { ModuleName } from '@/services/configuration/moduleName';
import { getCssPrefix } from '@/services/provider/scopeClasses';

/** The module's style scope, for what is drawn at the page's root. */
export const ACTIVITIES_PREFIX_CLASS = getCssPrefix(ModuleName.PAYMENT);
