import { useEffect, useEffectEvent, useState } from 'react';
import { describeFailure, isFields } from '@/services/logging/describeFailure';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { DXA_API_PATHS } from '../api';
import { useDxaMutation } from '../client/useDxaMutation';
import { isBackEndDown } from '../isBackEndDown';

export const MAINTENANCE_POLL_INTERVAL_MS = 10_000;

/** A refusal says that the bank is closed, and so does a back end that answers with a failure of its own. */
function isClosedBy(failure: unknown): boolean | undefined {
  if (!isFields(failure)) return undefined;
  // Without any answer, as for a client who is offline, nobody knows.
  if (failure instanceof Error) return isFields(failure.response) ? isBackEndDown(failure) : undefined;
  return isFields(failure.data);
}

/** Whether the back end is closed for maintenance; asked again and again unless `isStopped`. */
export function useDxaMaintenanceCheck({ isStopped }: { isStopped: boolean }): boolean {
  const [isClosed, setClosed] = useState(false);
  const { mutateAsync: connect } = useDxaMutation({ endpoint: DXA_API_PATHS.CONNECT });

  /** Gives nothing when nothing was learnt. */
  const ask = useEffectEvent(async (): Promise<boolean | undefined> => {
    try {
      const { data } = await connect({});
      return !data.isSuccess;
    } catch (error) {
      if (error instanceof StaleSessionError) return undefined;
      console.error('Error checking maintenance status:', describeFailure(error));
      return isClosedBy(error);
    }
  });

  useEffect(() => {
    if (isStopped) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const check = async () => {
      const answer = await ask();
      if (isOver) return;
      if (answer !== undefined) setClosed(answer);
      timer = setTimeout(check, MAINTENANCE_POLL_INTERVAL_MS);
    };
    void check();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isStopped]);

  return isClosed && !isStopped;
}
