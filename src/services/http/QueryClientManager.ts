import { QueryClient, type QueryClientConfig } from '@tanstack/react-query';

const DEFAULTS: QueryClientConfig = {
  defaultOptions: {
    // Without a connection a call fails at once; it must not wait and go out in a later session.
    queries: { retry: false, refetchOnWindowFocus: false, networkMode: 'always' },
    // What was sent may hold passwords: it is forgotten soon after the screen is gone.
    mutations: { retry: false, networkMode: 'always', gcTime: 1000 },
  },
};

let queryClient: QueryClient | undefined;

/** The one cache of the page. */
export const QueryClientManager = {
  getQueryClient(options: QueryClientConfig = DEFAULTS): QueryClient {
    queryClient ??= new QueryClient(options);
    return queryClient;
  },

  /** Forgets the cache, so that the next caller gets a new one. */
  resetQueryClient(): void {
    queryClient = undefined;
  },
};
