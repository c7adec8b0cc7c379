import { defaultCommonConfig, smeDefaultCommonConfig } from '@/services/configuration/commonConfig';
import { BusinessUnit } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { servicingConfig, servicingSmeConfig } from './config';

const servicingCommonConfig = { ...defaultCommonConfig, landingRoute: { value: '/' } };
const servicingSmeCommonConfig = { ...smeDefaultCommonConfig, landingRoute: { value: '/' } };

/** The module's configuration records for the current business unit. Inside the shell, the shell's hold. */
export function useServicingConfig() {
  const { getBusinessUnit } = useEnvContext();
  const isSmallBusiness = () => getBusinessUnit() === BusinessUnit.SME;
  return {
    getCommonConfig: () => (isSmallBusiness() ? servicingSmeCommonConfig : servicingCommonConfig),
    getServicingConfig: () => (isSmallBusiness() ? servicingSmeConfig : servicingConfig),
  };
}
