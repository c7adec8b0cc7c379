import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { CommonError } from '@/icons/CommonError';
import { BASE_PATH, SHARED_API_PATHS } from '@/modules/shared/api';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { restAdapter } from '@/services/http/RestAdapter';
import { type RestError, ServiceError, UNREADABLE_ANSWER } from '@/services/http/records';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useLatestRequest } from '@/services/session/latestRequest';
import type { PartnerTokenAnswer } from '../api';
import type { TokenPair } from './useSsoMessage';

const TOKEN_REQUEST = { targetSystem: 'INSURE', targetFunction: 'TAVN', attributes: {} };
const DIALOG_TAG = 'insurance-token-error';

function readTokenPair(answer: PartnerTokenAnswer): TokenPair | undefined {
  const { 'KVT-Access-Token': accessToken, 'KVT-Refresh-Token': refreshToken } = answer;
  if (typeof accessToken !== 'string' || typeof refreshToken !== 'string') return undefined;
  return accessToken && refreshToken ? { accessToken, refreshToken } : undefined;
}

/** Fetches the tokens that sign the client on to the insurance partner. After a failure a dialog leads back. */
export function useTavn() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.common-sso.generic-error' });
  const { getPath } = useApiPath();
  const { back } = useRouterDirection(useNavigate());
  const { showGenericDialog, hide } = useGenericDialog();
  const request = useLatestRequest();
  const [tokenError, setTokenError] = useState<RestError>();
  const { mutateAsync } = useRestPost<PartnerTokenAnswer | null>(
    { endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.GET_SSO_TOKEN) },
    // Told below.
    { onError: () => {} },
  );

  // On another page its button would lead back from there.
  useEffect(() => () => hide(DIALOG_TAG), [hide]);

  const fetchToken = async (): Promise<TokenPair | undefined> => {
    const isWanted = request.begin();
    try {
      const answer = (await mutateAsync(TOKEN_REQUEST)).data.data;
      if (!answer) throw new ServiceError(UNREADABLE_ANSWER);
      return isWanted() ? readTokenPair(answer) : undefined;
    } catch (failure) {
      if (!isWanted()) return undefined;
      const error = restAdapter.extractError(failure);
      setTokenError(error);
      showGenericDialog({
        tag: DIALOG_TAG,
        icon: <CommonError aria-hidden />,
        title: error.title || t('title'),
        content: error.description || t('content'),
        actions: [{ label: t('ok'), onClick: () => back() }],
      });
      return undefined;
    }
  };

  return { fetchToken, tokenError };
}
