import { memo, useEffect } from 'react';
import { useAppToAppSdk } from '@/services/bridge/useAppToAppSdk';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useApiPath } from '@/services/http/useApiPath';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { readOpenLink, readSsoRequest } from './readLink';
import { CommonVirtualRoutesPath, useCommonVirtualRoutesStore } from './useCommonVirtualRoutesStore';
import { useSso } from './useSso';

/** Does what the links to the common virtual routes ask for. It is mounted once and draws nothing. */
export const CommonVirtualRoutesHandler = memo(function CommonVirtualRoutesHandler() {
  const { virtualRoute, setVirtualRoute } = useCommonVirtualRoutesStore();
  const { getPath } = useApiPath();
  const { openSso } = useSso({ endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.GET_SSO_TOKEN) });
  const { open, openExternal } = useBrowser();
  const { openZUVazuvid } = useAppToAppSdk();

  const openLink = (searchParams: URLSearchParams): void => {
    const { link, type } = readOpenLink(searchParams);
    if (!link) return;
    if (type === 'appToApp.openZUVazuvid') void openZUVazuvid(link);
    // The links are spelled so.
    else if (type === 'externalbrower') openExternal(link);
    else open(link);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new link is handled
  useEffect(() => {
    if (!virtualRoute) return;
    setVirtualRoute(null);
    const { route, searchParams } = virtualRoute;
    if (route.path === CommonVirtualRoutesPath.SSO) openSso(readSsoRequest(searchParams));
    else openLink(searchParams);
  }, [virtualRoute]);

  return null;
});
