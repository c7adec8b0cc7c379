/*
 * Fetches a token for another system and opens the page that the answer names. `openSso` starts
 * `launch`, which posts the request, waits for the answer or the end of the session, has the
 * builder make the launch, and passes that to `open`. Failures of the request are reported by the
 * mutation's `onError`, later ones by `launch` itself, so that each is shown once.
 */
import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { CommonError } from '@/icons/CommonError';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import type { RestError } from '@/services/http/records';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { useLoading } from '../dialogs/useLoading';
import { ErrorCode, type SsoLaunchRequest, type SsoRequest, type SsoTokenData, WebviewType } from './records';
import { useSsoLaunchRequestBuilder } from './useSsoLaunchRequestBuilder';

interface TokenRequest {
  targetSystem: string;
  targetFunction: string;
  attributes: Record<string, string>;
}

/** Opens pages of the bank's other systems, in which the client is then logged in. */
export function useSso({ baseUrl, endpoint }: { baseUrl?: string; endpoint: string }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.common-sso.generic-error' });
  const { builder } = useSsoLaunchRequestBuilder();
  const loading = useLoading();
  const { showGenericDialog } = useGenericDialog();
  const browser = useBrowser();
  const ssoWebView = useCommonSsoWebViewSdk();

  // Called with `{}`, it falls back to the general icon and the translated texts.
  const showFailure = (error: RestError): void => {
    showGenericDialog({
      icon: error.code === ErrorCode.MAINTENANCE ? <CoinBell /> : <CommonError />,
      title: error.title || t('title'),
      content: error.description || t('content'),
      actions: [{ label: t('ok'), onClick: () => {} }],
    });
  };

  const { mutateAsync } = useRestPost<SsoTokenData | undefined, TokenRequest>(
    { baseUrl, endpoint },
    {
      onError: (error) => {
        console.error('sso request onError:', describeFailure(error));
        showFailure(error);
      },
    },
  );

  // Without the bridge the web view asked for doesn't matter. Only the last branch passes on the
  // injection and the plugin's parameters; a browser gets the bare address.
  const open = async ({ url, injection, pluginParams, targetWebview }: SsoLaunchRequest): Promise<void> => {
    if (!window.zvBridge) browser.open(url);
    else if (targetWebview === WebviewType.SYSTEM) browser.openExternal(url);
    else await ssoWebView.open(url, injection, pluginParams);
  };

  const launch = async (request: SsoRequest): Promise<void> => {
    const { targetSystem, targetFunction, additionalParamsToServer } = request;
    const asked = mutateAsync({ targetSystem, targetFunction, attributes: { ...additionalParamsToServer } });
    loading.show();
    let data: SsoTokenData | undefined;
    try {
      data = (await untilSessionEnds(asked)).data.data;
    } catch {
      // The client has been told by `showFailure`, or has gone.
      return;
    } finally {
      // Runs on success, failure and the end of the session alike, and before any page is opened.
      loading.hide();
    }
    // Kept apart from the first `try`, because `onError` doesn't see what goes wrong here: an
    // answer without an address, or a failure to build or open the launch.
    try {
      if (!data?.ssoUrl) throw new Error('No address to open');
      await open(builder.build(request, data));
    } catch (error) {
      console.error('sso request onError:', describeFailure(error));
      showFailure({});
    }
  };

  return { openSso: (request: SsoRequest): void => void launch(request) };
}
