import type { IdleTimerOptions, KopaSessionTimerOptions } from '@/services/bridge/records';
import type { ResolvedConfig } from '@/services/configuration/useConfig';
import { useConfigStore } from '@/services/environment/useConfigStore';

export type UserKind = 'relationshipManager' | 'phoneApp' | 'browser';

const KEY_PREFIXES: Readonly<Record<UserKind, string>> = {
  relationshipManager: 'rmIdle',
  phoneApp: 'idle',
  browser: 'idleWeb',
};

const DEFAULT_KEEP_ALIVE_SECONDS = '60';

/** The intervals of a kind of user in the core section; a section without them has one set for everybody. */
export function chooseIdleTimerOptions(core: ResolvedConfig, userKind: UserKind): IdleTimerOptions {
  const read = (name: string) =>
    Number.parseInt(core[KEY_PREFIXES[userKind] + name] ?? core[`idle${name}`] ?? '', 10);
  return {
    warningInterval: read('WarningInterval'),
    logoutInterval: read('LogoutInterval'),
    backgroundInterval: read('BackgroundInterval'),
  };
}

/** Where and how often to ask for the session to be kept: for the phone app in full, for a browser by `webBaseUrl`. */
export function createKeepAliveOptions(
  core: ResolvedConfig,
  { expDomain = '', expContextPath = '' }: ResolvedConfig,
  webBaseUrl: string,
): KopaSessionTimerOptions {
  const path = `/common/keep?rand=${Math.floor(Math.random() * 1e12)}`;
  return {
    offsetTime: Number.parseInt(core.kopaPollingOffsetTime ?? DEFAULT_KEEP_ALIVE_SECONDS, 10),
    market: useConfigStore.getState().getMarket(),
    expBaseUrl: expDomain + expContextPath + path,
    webExpBaseUrl: webBaseUrl + path,
  };
}
