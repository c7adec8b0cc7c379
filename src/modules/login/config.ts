import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { type ConfigSection, FlagValue } from '@/services/environment/configEntry';
import { deploymentSettings } from '@/services/settings';

const { deviceProfiling, forcedUpgradeFile, origins, testerUserId } = deploymentSettings;
const { Y, N } = FlagValue;

/** The "login" section. */
export const dxaLoginConfig = {
  enableAccountOpening: { value: Y },
  enableSoftToken: { value: N },
  enableSoftTokenSecondaryDevice: { value: N },
  enableBypassSoftTokenModal: { value: N, env: { mock: N, sit: N, uat: N, oat: N, pt: N } },
  enableCFCA: { value: N },
  /** Without the module's own reset journey, forgotten passwords are reset at `ralForgotPasswordUrl`. */
  enableResetPassCategory: { value: Y },
  ralForgotPasswordUrl: { value: '' },
  enableChangePassword: { value: N },
  enableWcEncryption: { value: N },
  enablePrivacyNotice: { value: N },
  enableModularMaintenance: { value: N },
  enableCustomerProfile: { value: N },
  enableIPV6AndInsurance: { value: N },
  enableUlvinkLink: { value: N },
  tmxServer: { value: deviceProfiling.server },
  tmxOrgId: { value: deviceProfiling.organisationId },
  forceUpgradeConfigProdUrl: { value: forcedUpgradeFile.production },
  forceUpgradeConfigNonProdUrl: { value: forcedUpgradeFile.test, env: { mock: '' } },
  testerUsername: { value: testerUserId },

  // Known to deployments, read by no screen.
  appFilling: { value: N },
  enableCardActivation: { value: N },
  enableNationalId: { value: N },
  enableLoginPasswordVisibility: { value: N },
  enableLoginFieldInlineErrorMsg: { value: N },
  enableRegisterCategory: { value: N },
  ralRegistrationUrl: { value: '' },
  ralRegistrationForCasaUrl: { value: '' },
  ralRegistrationForCardUrl: { value: '' },
  ralForgotPassForCasaUrl: { value: '' },
  ralForgotPassForCardUrl: { value: '' },
} satisfies ConfigSection;

/** The "common" section where the module runs without the shell, which brings its own. */
export const dxaCommonConfig: ConfigSection = {
  ...defaultCommonConfig,
  expContextPath: { value: '/uiv8t/zldoehac' },
  expDomain: { value: origins.sit },
};
