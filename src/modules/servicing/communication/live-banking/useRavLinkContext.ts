import { getSystemPreferences } from '@/modules/shared/system-preferences/systemPreferences';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { Locale } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { asText } from '@/services/unknownValues';

function readPreLoginText(name: 'ravLinkUrl' | 'ivrNumber'): string {
  return asText(getSystemPreferences().communicationHub?.prelogin?.[name]);
}

/** What live banking and the call need to know, before the log-in and after it. */
export function useRavLinkContext() {
  const { getConfigByKey } = useConfig();
  const { getMarket } = useEnvContext();
  const isPreLogin = useAuthStatusStore(({ status }) => status === AuthStatus.UNAUTHENTICATED);

  const getPreloginRavLinkUrl = (mediumType: string): string => {
    const market = getMarket().toUpperCase();
    const language = useLocaleStore.getState().getLocale() === Locale.EN ? 'EN' : market;
    const entryType = `${market}_MOBILE_PL_${language}`;
    return `${readPreLoginText('ravLinkUrl')},entryType=${entryType},mediumType=${mediumType},subjectId=DEFAULT`;
  };

  return {
    isPreLogin,
    ravLinkTargetSystem: getConfigByKey(ModuleName.SERVICING, 'ravLinkTargetSystem') ?? '',
    ravLinkTargetFunctionChat: getConfigByKey(ModuleName.SERVICING, 'ravLinkChatTargetFunction') ?? '',
    ravLinkTargetFunctionVideo: getConfigByKey(ModuleName.SERVICING, 'ravLinkVideoTargetFunction') ?? '',
    preloginIvrNumber: readPreLoginText('ivrNumber').trim(),
    getPreloginRavLinkUrl,
  };
}
