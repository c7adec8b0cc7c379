import { ModuleName } from '@/services/configuration/moduleName';

/** Brings the module's style rules to what is drawn at the page's root. */
export const DISCOVER_SCOPE = `mf__css-${ModuleName.DISCOVER}`;
