import { useLayoutEffect, useState } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import type { ConfigSection } from '@/services/environment/configEntry';
import { describeFailure } from '@/services/logging/describeFailure';
import { SERVICES_VERSION } from './servicesVersion';

export interface ConfigSections {
  module: ModuleName;
  /** The module's own section. */
  moduleConfig?: ConfigSection;
  commonConfig?: ConfigSection;
  /** Further sections by name; the shell passes those of the modules that it mounts. */
  subModulesConfig?: Record<string, ConfigSection>;
}

/**
 * Registers the sections that nobody has registered yet. True once they are in place: before the browser
 * paints, so that the module appears without a blank moment.
 */
export function useRegisteredConfig(sections: ConfigSections): boolean {
  const [ready, setReady] = useState(false);
  const { getConfig, getRawConfig, setConfig } = useConfig();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first registration stays, so there is one
  useLayoutEffect(() => {
    const { module, moduleConfig, commonConfig, subModulesConfig } = sections;
    const register = (section: string, entries: ConfigSection | undefined) => {
      if (!entries || Object.keys(getRawConfig(section)).length > 0) {
        return;
      }
      setConfig(section, entries);
      console.log(`Initialized the <${section}> config when loading the [${module}] ⚙️ ✅`, {
        [section === ModuleName.COMMON ? 'commonConfig' : 'config']: getConfig(section),
        timestamp: new Date().toISOString(),
      });
    };

    console.log(`The [${module}] module is using zv-services version:`, SERVICES_VERSION);
    try {
      register(ModuleName.COMMON, commonConfig);
      register(module, moduleConfig);
      for (const [section, entries] of Object.entries(subModulesConfig ?? {})) {
        register(section, entries);
      }
      setReady(true);
    } catch (error) {
      console.error('Failed to initialize configs ❌:', describeFailure(error));
    }
  }, []);

  return ready;
}
