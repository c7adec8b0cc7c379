import { type ReactNode, StrictMode, Suspense, useMemo, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { I18nextProvider } from 'react-i18next';
import { HashRouter } from 'react-router';
import '@/design-system/core-sheet/coreSheet';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import { LocaleSync } from '@/modules/shared/frame/LocaleSync';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { getSharedModuleMockConfig } from '@/modules/shared/mocks';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { useMultiFactorForbiddenHandler } from '@/modules/shared/multi-factor/useMultiFactorForbiddenHandler';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import type { ConfigSection } from '@/services/environment/configEntry';
import { Envs, isMember, Locale, Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import type { MockConfig } from '@/services/mock/records';
import { ModuleServiceProvider } from '@/services/provider/ModuleServiceProvider';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

declare global {
  interface Window {
    /** Ends the client's session on a test page, as a log-out does. */
    endSession?: () => void;
  }
}

/** Takes `market`, `env` and `locale` from the address. Gives the market. */
export function readTestAddress(defaultMarket: Market): Market {
  const [market, env, locale] = ['market', 'env', 'locale'].map((name) => getUrlParam(name));
  const { setEnv, setMarket, getMarket } = useConfigStore.getState();
  setEnv(isMember(Envs, env) ? env : Envs.MOCK);
  setMarket(isMember(Market, market) ? market : defaultMarket);
  if (isMember(Locale, locale)) useLocaleStore.getState().setLocale(locale);
  return getMarket();
}

/** Draws a test page inside a router; `clearCache` runs when its session is ended. */
export function startTestPage(page: ReactNode, clearCache?: () => void): void {
  window.endSession = () => {
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
    clearCache?.();
  };
  const root = document.getElementById('root');
  if (!root) return;
  createRoot(root).render(
    <StrictMode>
      <HashRouter>
        <Suspense>{page}</Suspense>
      </HashRouter>
    </StrictMode>,
  );
}

const SHARED_TEXTS_ONLY = { en: {}, 'zh-CN': {}, 'zh-HK': {}, 'zh-TW': {}, vi: {} };

/** The market's shared answers and the page's own, but for the paths that the address leaves to the network: "?network=/a,/b". */
function chooseAnswers(own: MockConfig | undefined): MockConfig {
  const fromNetwork = getUrlParam('network')?.split(',') ?? [];
  const answers = { ...getSharedModuleMockConfig(useConfigStore.getState().getMarket()), ...own };
  return Object.fromEntries(Object.entries(answers).filter(([path]) => !fromNetwork.includes(path)));
}

interface TestShellProps {
  /** Configuration sections by module; they hold over those that a root brings. */
  config?: Record<string, ConfigSection>;
  commonConfig?: ConfigSection;
  answers?: MockConfig;
  texts?: ModuleTexts;
  /** Navigation knows the `Route` elements among them. */
  children: ReactNode;
}

/** Providers and shared hosts, as the shell mounts them. */
export function TestShell({
  config,
  commonConfig = defaultCommonConfig,
  answers,
  texts = SHARED_TEXTS_ONLY,
  children,
}: TestShellProps) {
  const { processMultiFactor: authenticate, completeMultiFactor: complete } =
    useMultiFactorForbiddenHandler();
  const http = useMemo(
    () => ({ onRestForbiddenHandler: { authenticate, complete } }),
    [authenticate, complete],
  );
  const [mockConfig] = useState(() => chooseAnswers(answers));
  const i18n = useInitI18n(texts);
  return (
    <ModuleServiceProvider
      module={ModuleName.CORE}
      commonConfig={commonConfig}
      subModulesConfig={config}
      mockConfig={mockConfig}
      httpProviderProps={http}
    >
      <I18nextProvider i18n={i18n}>
        <LocaleSync />
        <GlobalComponents />
        <MultiFactorForm />
        {children}
      </I18nextProvider>
    </ModuleServiceProvider>
  );
}
