import { useCallback } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';

/** Builds the path of an operation of the experience back end from the tables of its module. */
export function useApiPath() {
  const { getConfig } = useConfig();

  const getPath = useCallback(
    (basePath: string, operationPath: string): string => {
      const { expBasePathPrefix = '', expBasePathSuffix = '' } = getConfig(ModuleName.COMMON);
      return expBasePathPrefix + basePath + expBasePathSuffix + operationPath;
    },
    [getConfig],
  );

  return { getPath };
}
