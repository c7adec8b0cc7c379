import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useIsOpen } from '@/services/session/useIsOpen';

/** A call of the equities service. A poor connection is told to a client who still waits; other failures are logged. */
export function useEquitiesCall<Answer, Request>(endpoint: string, onPoorInternet?: () => void) {
  const { showPoorInternetError } = usePoorInternetError();
  const isOpen = useIsOpen();
  const { mutateAsync, isLoading } = useDxaMutation<Answer | null, Request>(
    { endpoint },
    {
      onPoorInternet: (code) => {
        if (isOpen()) showPoorInternetError(code);
        onPoorInternet?.();
      },
      onError: ({ code, description }) =>
        console.error(`[REST API Error]: ${endpoint}`, { code, description }),
    },
  );
  return { call: async (body: Request) => (await mutateAsync(body)).data.data.responseBody, isLoading };
}
