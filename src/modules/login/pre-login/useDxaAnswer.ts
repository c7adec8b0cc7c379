import { useEffect, useEffectEvent } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { noteNewsSettled } from './newsArrival';

/** Asks the back end once. Until it has answered, and when it does not, there is nothing. */
export function useDxaAnswer<Answer>(endpoint: string, request: object): Answer | undefined {
  const { mutate, data: response } = useDxaMutation<Answer, object>(
    { endpoint },
    {
      onError: (error) => console.error(`[REST API Error]: ${endpoint}`, describeFailure(error)),
      onSettled: () => noteNewsSettled(endpoint),
    },
  );
  const ask = useEffectEvent(() => mutate(request));
  useEffect(() => ask(), []);
  return response?.data.data.responseBody;
}
