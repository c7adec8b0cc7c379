import { useState } from 'react';
import { getBrowserName } from '@/modules/login/platform/getBrowserName';
import { RM_LOGIN_PATH } from '@/modules/login/platform/useIsRmLoginPath';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { isIOSOrAndroidApp } from '@/services/bridge/hostKind';
import { createUuid } from '@/services/crypto/createUuid';
import { Envs, type Locale } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLocale } from '@/services/environment/useLocale';
import { useModuleVersionStore } from '@/services/logging/useModuleVersionStore';
import { toDxaLanguageCode } from '@/services/private-bank/languageCodes';
import {
  type DxaRequestHeader,
  useDxaRequestHeaderStore,
} from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { buildEnv } from './buildEnvironment';
import { registerTesterAnswers } from './moduleAnswers';
import { moduleVersions } from './moduleVersions';

const WEB_CHANNEL_MODES = ['AndroidWeb', 'iOSWeb'];

/** Settles what every page and request builds on. It runs before anything below the caller is drawn. */
export function useStartUp(): void {
  const { getPreDefinedEnv, setEnv } = useEnvContext();
  const { getPreDefinedLocale, setLocale } = useLocale();

  useState(() => {
    setEnv(getPreDefinedEnv({ env: buildEnv }));
    const locale = getPreDefinedLocale();
    void setLocale(locale);
    const isManagerApp = isManagerAddress(window.location);
    useDxaLoginStore.setState({ isManagerApp });
    useDxaLoginStore.getState().setIsRMUser(isManagerApp);
    registerTesterAnswers();
    useTesterModeStore.getState().setTesterMode(buildEnv === Envs.MOCK);
    useDxaRequestHeaderStore.getState().setRequestHeader(createRequestHeader(locale));
    useModuleVersionStore.getState().setModuleVersions(moduleVersions);
  });
}

/** Whether the page was opened at the relationship managers' log-in. Queries say nothing about that. */
export function isManagerAddress({ pathname, hash }: Pick<Location, 'pathname' | 'hash'>): boolean {
  const hashRoute = hash.replace(/\?.*$/s, '');
  return [pathname, hashRoute].some((path) => path.toLowerCase().includes(RM_LOGIN_PATH));
}

export function createRequestHeader(locale: Locale): DxaRequestHeader {
  const { platform, manufacturer, model, OSVersion } = window.device ?? {};
  const isPhone = isIOSOrAndroidApp();
  const isKnownMode = isPhone || WEB_CHANNEL_MODES.includes(String(platform));
  return {
    channel: isPhone ? 'Mobile' : 'Desktop',
    language: toDxaLanguageCode(locale),
    channelMode: isKnownMode ? String(platform) : 'Web',
    deviceInfo: manufacturer && model ? `${manufacturer}-${model}` : getBrowserName(),
    version: `${OSVersion || '1.0.0'}-${window.appInfo?.appVersion ?? import.meta.env.VITE_APP_VERSION}`,
    clientIdUnique: createUuid(),
    sessionNonce: '',
    nonce: '',
    userAgent: navigator.userAgent,
  };
}
