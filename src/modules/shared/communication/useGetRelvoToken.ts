import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { type RelvoContext, useRelvoAndC2ChatContext } from './useRelvoAndC2ChatContext';

/** Gets the token of the relationship managers' chat and keeps it with the client's context. */
export function useGetRelvoToken() {
  const { getPath } = useApiPath();
  const { shouldQueryRmToken, setRelvoContext } = useRelvoAndC2ChatContext();
  const { mutateAsync, isLoading } = useRestPost<Partial<RelvoContext> | undefined, void>(
    { endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.RELVO_TOKEN_SERVICES) },
    // The caller shows the failure, or does without the chat.
    { onError: () => {} },
  );

  const getRmToken = async (): Promise<string> => {
    if (!shouldQueryRmToken) throw new Error('Relvo is not enabled');
    const { data } = (await mutateAsync()).data;
    if (data) setRelvoContext(data);
    return data?.accessToken ?? '';
  };

  return { isLoading, getRmToken };
}
