/*
 * Splits the end of a session into two halves. One function opens the survey where it applies and
 * moves the browser to the log-out page; the others wipe what the session left in the feature
 * modules, the shared stores and the phone app. The first does not call the others:
 * AuthStatusSubscriber sees the new address, sets the status to unauthenticated, and that status
 * runs the clearings. Each clearing hands a list of named steps to runSteps.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useUnreadMessageStore } from '@/modules/shared/communication/useUnreadMessageStore';
import { useCrypto } from '@/modules/shared/device/useCrypto';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import { useSessionServiceSdk } from '@/services/bridge/useSessionServiceSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import { useModuleMaintenance } from '@/services/navigation/useModuleMaintenance';
import { useAppContext } from '@/services/session/useAppContext';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useRestContext } from '@/services/session/useRestContext';
import { useUserContext } from '@/services/session/useUserContext';
import { featureModules } from '../featureModules';
import { runSteps, type Step } from './runSteps';

/**
 * AuthStatusSubscriber compares the current path with this value to notice a log-out, so the route
 * and this constant have to stay the same.
 */
export const LOGOUT_PATH = '/logout';

/** Why the session ends; the log-out page reads it from the address. */
export const LogoutType = {
  /** The client wants to leave. */
  COMMON: 'common',
  /** The session ended without him: a time-out, or an answer of the back end. */
  SESSION_INVALID: 'sessionInvalid',
} as const;
export type LogoutType = (typeof LogoutType)[keyof typeof LogoutType];

const SURVEY_COLOURS = {
  floatCloseButtonColor: '#FFFFFF',
  headerTitleColor: '#FFFFFF',
  headerBackgroundColor: '#000080',
};

/** The one way to end a session, and to forget what it left behind. Every clearing may run more than once. */
export function useLogoutAction() {
  const navigate = useNavigate();
  const { t } = useTranslation();
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const { open } = useCommonSsoWebViewSdk();
  const { clearAuthToken } = useSessionServiceSdk();
  const softToken = useSoftTokenSdk();
  const cfca = useCfcaSdk();
  const { resetLegacyContext } = useLegacyContext();
  const { resetUserContext } = useUserContext();
  const { resetRestDynamicContext } = useRestContext();
  const { resetMaintenanceList } = useModuleMaintenance();
  const { getAppContext, setAppContext } = useAppContext();
  const { resetPiFlag } = useCrypto();

  // Catches its own failure, because logout does not wait for it and a rejection would otherwise
  // go unhandled.
  const openSurvey = async (address: string) => {
    try {
      await open(address, 'window.isNewOrvaneWrapper=true', {
        floatCloseButton: true,
        headerTitle: t('nps-title'),
        ...SURVEY_COLOURS,
      });
    } catch (error) {
      console.error('[SDK Error] CommonView SDK Error', describeFailure(error));
    }
  };

  // Without an argument it is the client's own log-out: '/logout?type=common', with the survey if
  // an address is configured and he is no RM user. A time-out passes SESSION_INVALID and goes to
  // '/logout?type=sessionInvalid' without a survey.
  const logout = (type: LogoutType = LogoutType.COMMON): void => {
    const survey = getConfigByKey(ModuleName.CORE, 'npsUrl');
    if (type === LogoutType.COMMON && survey && !useDxaLoginStore.getState().isRMUser) {
      void openSurvey(survey);
    }
    // This move is what sets the clearing off, so it happens whether or not the survey opens.
    navigate(`${LOGOUT_PATH}?type=${type}`);
  };

  const clearFeatureCache = (): void => {
    // A module without clearCache gives an empty list, which flatMap drops: of two modules where
    // only the first has one, a single step remains.
    const steps = featureModules.flatMap(({ name, clearCache }): Step[] =>
      clearCache ? [[name, clearCache]] : [],
    );
    runSteps('Feature not cleared:', steps);
  };

  const clearCommonCache = (): void =>
    runSteps('Common state not cleared:', [
      ['log-in answer', resetLegacyContext],
      ['user', resetUserContext],
      ['request headers', resetRestDynamicContext],
      ['maintenance list', resetMaintenanceList],
      ['unread chat messages', useUnreadMessageStore.getState().resetUnreadMessageStore],
      ['PI flag', resetPiFlag],
      // The server's clock is no secret, and the maintenance windows of the next client need it.
      ['app', () => setAppContext(keepClock(getAppContext()))],
    ]);

  /** Ends the sessions that the phone app holds; a browser has none. */
  const clearSessionAndToken = (): void => {
    if (!isInsidePhoneApp()) return;
    // With both settings off only the tokens step is left. The "as const" keeps each pair a tuple;
    // as a plain array of mixed values it would not fit a step.
    runSteps('Native session not cleared:', [
      ...(isConfigEnabled(ModuleName.LOGIN, 'enableSoftToken')
        ? ([['soft token', softToken.clearCslSession]] as const)
        : []),
      ...(isConfigEnabled(ModuleName.LOGIN, 'enableCFCA') ? ([['cfca', cfca.clearCslSession]] as const) : []),
      ['tokens', clearAuthToken],
    ]);
  };

  return { logout, clearFeatureCache, clearCommonCache, clearSessionAndToken };
}

/**
 * Builds a new object with the offset alone, so whatever else the context held is dropped. An
 * offset of 0 is kept, since only undefined counts as absent.
 */
function keepClock({ unixTimeOffset }: { unixTimeOffset?: number }) {
  return unixTimeOffset === undefined ? {} : { unixTimeOffset };
}
