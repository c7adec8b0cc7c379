import type { ReactNode } from 'react';
import { investConfig } from '@/modules/invest/config';
import { investLocales } from '@/modules/invest/locales/investLocales';
import { clearInvestCache } from '@/modules/invest/stores/useClearInvestCache';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { type RenderOptions, renderInModule } from './renderInModule';

const INVEST = {
  name: ModuleName.INVEST,
  texts: investLocales,
  config: investConfig,
  clearCache: clearInvestCache,
  stores: [useDxaLoginStore],
};

/** On a screen of a phone's width. */
export function renderInInvest(content: ReactNode, options?: RenderOptions) {
  window.innerWidth = 390;
  return renderInModule(INVEST, content, options);
}
