/*
 * Chooses configuration records by business unit: the shell's own common and core sections, and a
 * section for each feature module that has one. The getters keep the unit read at this render, so
 * callers need those of the latest render.
 */
import type { ConfigSection } from '@/services/environment/configEntry';
import { BusinessUnit } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { featureModules } from '../featureModules';
import { commonConfig, smeCommonConfig } from './commonConfig';
import { coreConfig, smeCoreConfig } from './coreConfig';

/** The configuration records of the current business unit; those of the shell hold for the whole application. */
export function useCoreConfig() {
  const unit = useEnvContext().getBusinessUnit();
  // Any unit other than `SME` gets the retail records.
  const isSme = unit === BusinessUnit.SME;
  return {
    getCommonConfig: (): ConfigSection => (isSme ? smeCommonConfig : commonConfig),
    getCoreConfig: (): ConfigSection => (isSme ? smeCoreConfig : coreConfig),
    // A module without a section for the unit yields an empty array, which `flatMap` drops, so its
    // name is missing from the record instead of standing there with `undefined`.
    getSubModuleConfig: (): Record<string, ConfigSection> =>
      Object.fromEntries(
        featureModules.flatMap(({ name, config }) => {
          const section = config?.[isSme ? BusinessUnit.SME : BusinessUnit.RB];
          return section ? [[name, section]] : [];
        }),
      ),
  };
}
