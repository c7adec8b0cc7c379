import type { ModuleName } from '../configuration/moduleName';

/** The class of a module's style scope. */
export const getCssPrefix = (module: ModuleName): string => `mf__css-${module}`;

/** The class for the styles that a module has in one market only. */
export const getCssSuffix = (module: ModuleName, market: string): string =>
  `${getCssPrefix(module)}-${market.toLowerCase()}`;
