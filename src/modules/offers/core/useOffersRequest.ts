import { useState } from 'react';
import type { RestError, RestRequestConfig } from '@/services/http/records';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { OFFERS_BASE_PATH } from '../api';

interface OffersRequestOptions<Data> extends Pick<RestRequestConfig, 'keepsNulls'> {
  onLoaded: (data: Data | undefined) => void;
  /** Not for an answer that ends the session, nor for one that comes after its end. */
  onFailed: (error: RestError) => void;
}

const NO_FAILURE = { isError: false, errorMsg: '' };

/** Asks for one kind of offers. No offer is worth a second factor, so a 403 is a failure like any other. */
export function useOffersRequest<Data>(
  path: string,
  { onLoaded, onFailed, ...config }: OffersRequestOptions<Data>,
) {
  const { getPath } = useApiPath();
  const [failure, setFailure] = useState(NO_FAILURE);
  // The mutation tells of its start only after the next paint, too late for a skeleton.
  const [underWay, setUnderWay] = useState(0);

  const { mutateAsync } = useRestPost<Data | null | undefined, object>(
    { endpoint: getPath(OFFERS_BASE_PATH.OFFERS, path), ...config },
    {
      skipForbiddenErrorHandler: true,
      onSuccess: ({ data }) => {
        onLoaded(data.data ?? undefined);
        setFailure(NO_FAILURE);
      },
      onError: (error) => {
        onFailed(error);
        setFailure({ isError: true, errorMsg: error.description ?? '' });
      },
    },
  );

  /** Rejects when the offers cannot be had. */
  const request = () => {
    setUnderWay((count) => count + 1);
    return mutateAsync({}).finally(() => setUnderWay((count) => count - 1));
  };

  return { ...failure, isLoading: underWay > 0, request };
}
