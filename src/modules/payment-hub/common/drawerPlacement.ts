import { ModuleName } from '@/services/configuration/moduleName';

/** Draws a drawer at the page's root, within reach of the hub's style rules. */
export const atPageRoot = { appendToRoot: true, prefixClassName: `mf__css-${ModuleName.PAYMENT}` };
