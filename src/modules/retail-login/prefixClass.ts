import { ModuleName } from '@/services/configuration/moduleName';

/** The module's style scope, for what is drawn outside its root. */
export const LOGIN_PREFIX_CLASS = `mf__css-${ModuleName.LOGIN}`;
