import { decodeText } from './buildLaunchRequest';
import { type SsoRequest, WebviewType } from './records';

/** The request that the query of an "sso" link describes. Of a name that occurs twice the last value counts. */
export function readSsoRequest(searchParams: URLSearchParams): SsoRequest {
  const {
    targetSystem = '',
    targetFunction = '',
    targetWebview,
    ...params
  } = Object.fromEntries(searchParams);
  const pick = (prefix: string) =>
    Object.fromEntries(
      Object.entries(params)
        .filter(([name]) => name.startsWith(prefix))
        .map(([name, value]) => [name.slice(prefix.length), value]),
    );
  return {
    targetSystem,
    targetFunction,
    targetWebview: targetWebview ?? WebviewType.COMMONSSO,
    additionalParamsToServer: pick('req_'),
    additionalParamsToSsoUrl: pick('urlparam_'),
    additionalParamsToPlugin: pick('plugin_'),
  };
}

/** The address in an "openlink" link is encoded once more than the query, and `type` says what opens it. */
export function readOpenLink(searchParams: URLSearchParams): { link: string; type: string | undefined } {
  const { link = '', type } = Object.fromEntries(searchParams);
  return { link: decodeText(link), type };
}
