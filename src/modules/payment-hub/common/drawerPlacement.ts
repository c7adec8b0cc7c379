import { ModuleName } from '@/services/configuration/moduleName';
import { getCssPrefix } from '@/services/provider/scopeClasses';

/** Draws a drawer at the page's root, within reach of the hub's style rules. */
export const atPageRoot = { appendToRoot: true, prefixClassName: getCssPrefix(ModuleName.PAYMENT) };
