/*
 * Opens the live-banking view at an address and reports a failure on the way there.
 * initClickToChat takes a finished address, while processClickToChat first obtains one through
 * signOn; both pass through start, which brackets the work with the loading sign.
 * clickToChatHandler starts the view directly before the log-in, and otherwise just goes to the
 * click-to-chat route.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { BASE_PATH, SHARED_API_PATHS } from '@/modules/shared/api';
import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { useRavLinkSdk } from '@/services/bridge/useRavLinkSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { ServicingVirtualRoutesPath } from '../../paths';
import { useChannelError } from '../useChannelError';
import { useRavLinkContext } from './useRavLinkContext';

export const CLICK_TO_CHAT_ERROR_TEXTS = 'shared-modules.click-to-chat.generic-error';

interface SignOnTarget {
  targetSystem: string;
  targetFunction: string;
}

function useClickToChatToken() {
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<{ ssoUrl?: string } | undefined, SignOnTarget>(
    { endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.TERM_FETCH) },
    // The start tells of a failure.
    { onError: () => {} },
  );
  const getClickToChatToken = async (target: SignOnTarget): Promise<{ ssoUrl: string }> => {
    const ssoUrl = (await mutateAsync(target)).data.data?.ssoUrl;
    // An answer without an address becomes an error here, so start reports it just like a refused
    // request.
    if (!ssoUrl) throw new Error('ClickToChat response data or ssoUrl is undefined');
    return { ssoUrl };
  };
  return { getClickToChatToken };
}

/** Chat and video with the bank's agents, in the phone app's live-banking view. A start shows it, or one error dialog. */
export function useClickToChat() {
  const { t } = useTranslation(undefined, { keyPrefix: CLICK_TO_CHAT_ERROR_TEXTS });
  const { goto } = useRouterDirection(useNavigate());
  const loading = useLoading();
  const ravLink = useRavLinkSdk();
  const { run } = useOneAtATime();
  const { getDeviceUUID } = useDeviceInfo();
  const { getClickToChatToken } = useClickToChatToken();
  const { reportFailure } = useChannelError(CLICK_TO_CHAT_ERROR_TEXTS);
  const { isPreLogin, getPreloginRavLinkUrl, ravLinkTargetFunctionChat } = useRavLinkContext();

  // Takes a function and not a promise, so that the request begins only inside run, with the
  // loading sign up and the catch in place.
  const start = (getAddress: () => Promise<string>, message?: string) =>
    run(async () => {
      loading.show(message);
      try {
        // Both waits go through untilSessionEnds, so that an address arriving after the log-out
        // opens neither the view nor an error dialog.
        const ssoUrl = await untilSessionEnds(getAddress());
        await untilSessionEnds(ravLink.start({ ssoUrl }));
      } catch (error) {
        reportFailure('Error processing click to chat:', error);
      } finally {
        loading.hide();
      }
    });

  const signOn = async (target: SignOnTarget): Promise<string> => {
    // Comes before the request, so nothing is sent if the device id cannot be had.
    const deviceId = await untilSessionEnds(getDeviceUUID());
    const { ssoUrl } = await getClickToChatToken(target);
    return `${ssoUrl.trim().replace(/,$/, '')},deviceToken=${deviceId}`;
  };

  const initClickToChat = (ssoUrl: string) => start(async () => ssoUrl);
  const gotoClickToChatVirtualRoute = () =>
    goto({ module: ModuleName.SERVICING, pathname: `/${ServicingVirtualRoutesPath.CLICK_TO_CHAT}` });

  return {
    initClickToChat,
    processClickToChat: (target: SignOnTarget) => start(() => signOn(target), t('loading')),
    clickToChatHandler: (): void => {
      if (isPreLogin) void initClickToChat(getPreloginRavLinkUrl(ravLinkTargetFunctionChat));
      else gotoClickToChatVirtualRoute();
    },
  };
}
