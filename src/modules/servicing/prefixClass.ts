import { ModuleName } from '@/services/configuration/moduleName';
import { getCssPrefix } from '@/services/provider/scopeClasses';

/** The module's style scope, for dialogs and drawers that are drawn at the page's root. */
export const SERVICING_PREFIX_CLASS = getCssPrefix(ModuleName.SERVICING);
