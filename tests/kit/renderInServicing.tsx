import type { ReactNode } from 'react';
import { servicingConfig } from '@/modules/servicing/config';
import { servicingTexts } from '@/modules/servicing/locales/servicingTexts';
import { clearServicingCache } from '@/modules/servicing/stores/clearServicingCache';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { type RenderOptions, renderInModule, type TestedModule } from './renderInModule';

export const servicingModule: TestedModule = {
  name: ModuleName.SERVICING,
  texts: servicingTexts,
  config: servicingConfig,
  clearCache: clearServicingCache,
  stores: [useDxaLoginStore],
};

/** Addresses are the module's own: "/manage-cif" stands for "/landing/servicing/manage-cif". */
export const renderInServicing = (content: ReactNode, options?: RenderOptions) =>
  renderInModule(servicingModule, content, options);
