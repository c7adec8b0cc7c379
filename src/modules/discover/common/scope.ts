import { ModuleName } from '@/services/configuration/moduleName';
import { getCssPrefix } from '@/services/provider/scopeClasses';

/** Brings the module's style rules to what is drawn at the page's root. */
export const DISCOVER_SCOPE = getCssPrefix(ModuleName.DISCOVER);
