import type { ReactNode } from 'react';
import { onTestFinished } from 'vitest';
import { investConfig } from '@/modules/invest/config';
import { investLocales } from '@/modules/invest/locales/investLocales';
import { clearInvestCache } from '@/modules/invest/stores/useClearInvestCache';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { installHost } from '@/platform/installHost';
import { hideNativeSheet } from '@/platform/nativeSheet';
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

/** An answer of the experience back end. */
export const succeeded = (data?: object) => ({ body: { status: '1', data } });

/** Puts the page into the phone app until the test ends. `getCalls` gives the arguments of each call of a method. */
export function enterPhoneApp() {
  const controls = installHost('ios');
  onTestFinished(() => {
    hideNativeSheet();
    for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
      Reflect.deleteProperty(window, name);
    }
  });
  const getCalls = (name: string) =>
    controls.calls.filter(({ method }) => method === name).map(({ args }) => args);
  return { ...controls, getCalls };
}
