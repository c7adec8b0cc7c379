import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { dxaLoginConfig } from '@/modules/login/config';
import { dxaLoginTexts } from '@/modules/login/locales/dxaLoginTexts';
import { useCredentialModeStore } from '@/modules/login/stores/useCredentialModeStore';
import { useDxaBiometricLoginStore } from '@/modules/login/stores/useDxaBiometricLoginStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import type { ConfigSection } from '@/services/environment/configEntry';
import { Market } from '@/services/environment/environment';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { coreTexts } from '@/shell/locales/coreTexts';
import { renderHookInModule, renderInModule, type TestedModule } from './renderInModule';

const login: TestedModule = {
  name: ModuleName.LOGIN,
  texts: dxaLoginTexts,
  config: dxaLoginConfig,
  stores: [useCredentialModeStore, useDxaBiometricLoginStore, useDxaLoginStore],
};
const BEFORE_LOG_IN = { authStatus: AuthStatus.UNAUTHENTICATED, market: Market.AE };

/** Runs a hook on a page of the log-in. `current` holds what the hook last gave, and the path that the page is at. */
export function renderInLogin<Hook>(useHook: () => Hook, config: ConfigSection = {}, expBaseUrl = '/exp') {
  return renderHookInModule(login, () => ({ app: useHook(), path: useLocation().pathname }), {
    config,
    expBaseUrl,
    ...BEFORE_LOG_IN,
  }).result;
}

/** Opens a whole page at its path; `prepare` fills the stores. */
export function openInLogin(page: ReactNode, path: string, prepare?: () => void): void {
  renderInModule(login, page, { path, prepare, ...BEFORE_LOG_IN });
}

/** The same for what the shell mounts, with the shell's texts. */
export function openInShell(page: ReactNode, path: string, prepare?: () => void): void {
  renderInModule({ ...login, texts: coreTexts }, page, { path, prepare, ...BEFORE_LOG_IN });
}
