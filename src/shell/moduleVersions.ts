import { SERVICES_VERSION } from '@/services/provider/servicesVersion';

/** What the about page and the support desk know this build by. */
export const moduleVersions = {
  'zv-discover': '1.8.0-beta.10771900.20260304.3',
  'zv-form-kit': '1.2.0-beta.10689102.20260227.2',
  'zv-invest': '1.7.0-beta.10792296.20260305.2',
  'zv-login': '1.7.0-beta.10780751.20260304.9',
  'zv-nalvo-icons': '1.30.0',
  'zv-nalvo-ui-web': '3.15.0',
  'zv-offers': '1.8.0-beta.10779914.20260304.8',
  'zv-payment-transfer': '1.5.0-beta.10675899.20260226.2',
  'zv-services': SERVICES_VERSION,
  'zv-shared-module': '1.6.0-beta.10801298.20260305.14',
  'zv-utility': '1.6.0-beta.10778104.20260304.2',
  'dxo-core-web': '2026.10.31',
  'private-bank-web': import.meta.env.VITE_APP_VERSION,
};
