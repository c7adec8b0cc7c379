import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';

/** The market's page of products on the bank's web site; empty where the module draws its own. */
export const useDiscoverPageAddress = () =>
  useConfig().getConfigByKey(ModuleName.DISCOVER, 'iframeUrl') ?? '';
