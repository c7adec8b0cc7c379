/*
 * Gives the caller a number to dial or throws, so an empty number never gets through. Before the
 * log-in the number comes from the context without a request, and isLoading does not change;
 * afterwards a POST fetches it.
 */
import { BASE_PATH } from '@/modules/shared/api';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { SERVICING_API_PATHS } from '../../api';
import { useRavLinkContext } from '../live-banking/useRavLinkContext';

type IvrRequest = Record<'screen' | 'source' | 'event' | 'segment', string>;

/** The number of the bank's voice-response line. */
export function useIvrNumber() {
  const { getPath } = useApiPath();
  const { isPreLogin, preloginIvrNumber } = useRavLinkContext();
  const { mutateAsync, isLoading } = useRestPost<{ c2cIvrNum?: string } | undefined, IvrRequest>(
    { endpoint: getPath(BASE_PATH.SECURITY, SERVICING_API_PATHS.IVR_NUMBER_SERVICES) },
    // The entry tells of a failure.
    { onError: () => {} },
  );

  const getIvrNumberAPI = async (request: IvrRequest): Promise<string> => {
    // An answer of ' ' trims to an empty string and throws just as a missing one does. The number
    // from the preferences is used untrimmed.
    const number = isPreLogin ? preloginIvrNumber : (await mutateAsync(request)).data.data?.c2cIvrNum?.trim();
    if (number) return number;
    throw new Error(
      isPreLogin ? 'IVR number not available in system preferences' : 'IVR number not available from API',
    );
  };

  return { isLoading, getIvrNumberAPI };
}
