import { useNavigate } from 'react-router';
import { useNotificationRegistrationNavigation } from '@/modules/shared/notifications/useNotificationRegistrationNavigation';
import { useCfcaError } from '@/modules/shared/soft-token-errors/useCfcaError';
import { useSoftTokenError } from '@/modules/shared/soft-token-errors/useSoftTokenError';
import { PinEvent } from '@/services/bridge/records';
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { isFields } from '@/services/unknownValues';

function readCode(failure: unknown): string | undefined {
  return isFields(failure) && typeof failure.errorCode === 'string' ? failure.errorCode : undefined;
}

/** The phone app changes the PINs of its two tokens by itself; the page only acts on how that ends. */
export function usePinChanges() {
  const { goto } = useRouterDirection(useNavigate());
  const { getConfig } = useConfig();
  const softToken = useSoftTokenSdk();
  const cfca = useCfcaSdk();
  const softTokenError = useSoftTokenError();
  const cfcaError = useCfcaError();
  const { doInboxRegistrationJourney } = useNotificationRegistrationNavigation();

  const changeSoftTokenPin = async (): Promise<void> => {
    const session = getSessionNumber();
    try {
      await softToken.changePin();
    } catch (failure) {
      const code = readCode(failure);
      if (code === 'ERR_SOFT_TOKEN_RE_LOGIN' && isCurrentSession(session)) {
        // It rejects when the session ends first.
        await doInboxRegistrationJourney('relogin').catch(() => {});
      }
      if (isCurrentSession(session)) softTokenError.handleError(code);
    }
  };

  const changeCfcaPin = async (): Promise<void> => {
    const session = getSessionNumber();
    try {
      const event = await cfca.changePin();
      const { landingRoute } = getConfig(ModuleName.COMMON);
      if (event === PinEvent.ForgetPinSuccess && landingRoute && isCurrentSession(session))
        goto(landingRoute);
    } catch (failure) {
      if (isCurrentSession(session)) cfcaError.handleError(readCode(failure));
    }
  };

  return { changeSoftTokenPin, changeCfcaPin };
}
