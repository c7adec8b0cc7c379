import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { AxiosResponse } from 'axios';
import { AssetHttpClient } from './AssetHttpClient';
import { RequestType, type RestRequestConfig } from './records';
import { type PoorInternetHandler, reportPoorInternet } from './reportPoorInternet';
import { useService } from './ServiceContext';

const TEN_MINUTES = 10 * 60 * 1000;

export interface AssetRequest extends RestRequestConfig {
  /** The path of the file. */
  endpoint: string;
  /** Replaces the base URL of the asset host. */
  baseUrl?: string;
  /** Screens that name the same key share one file; the path when absent. */
  cacheKey?: string;
}

export interface AssetQueryOptions<Data>
  extends Omit<UseQueryOptions<AxiosResponse<Data>, unknown>, 'queryKey' | 'queryFn' | 'gcTime'> {
  /** How long the file is kept after its last user is gone, in milliseconds. */
  cacheTime?: number;
  onPoorInternet?: PoorInternetHandler;
  onError?: (failure: unknown) => void;
}

/** A cached static file. Nothing is fetched until the caller asks for it with `refetch`. */
export function useAssetQuery<Data = unknown>(
  { endpoint, baseUrl: ownBaseUrl, cacheKey = endpoint, ...config }: AssetRequest,
  { cacheTime = TEN_MINUTES, onPoorInternet, onError, ...options }: AssetQueryOptions<Data> = {},
) {
  const { assetBaseUrl } = useService();
  const baseUrl = ownBaseUrl || assetBaseUrl;

  return useQuery<AxiosResponse<Data>, unknown>({
    enabled: false,
    staleTime: TEN_MINUTES,
    structuralSharing: false,
    ...options,
    gcTime: cacheTime,
    queryKey: [cacheKey],
    queryFn: async () => {
      try {
        return await AssetHttpClient.getInstance(baseUrl).get<Data>(endpoint, {
          ...config,
          customBaseUrl: baseUrl,
          requestType: RequestType.ASSET,
        });
      } catch (failure) {
        if (!reportPoorInternet(failure, onPoorInternet)) {
          onError?.(failure);
        }
        throw failure;
      }
    },
  });
}
