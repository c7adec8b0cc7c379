import { useEffect, useEffectEvent, useState } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { isFields } from '@/services/unknownValues';
import { DXA_API_PATHS } from '../api';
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

  const ask = useEffectEvent(() => connect({}));

  useEffect(() => {
    if (isStopped) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const check = async () => {
      try {
        const { data } = await ask();
        if (!isOver) setClosed(!data.isSuccess);
      } catch (error) {
        if (isOver) return;
        if (!(error instanceof StaleSessionError)) {
          console.error('Error checking maintenance status:', describeFailure(error));
          setClosed((before) => isClosedBy(error) ?? before);
        }
      }
      if (!isOver) timer = setTimeout(check, MAINTENANCE_POLL_INTERVAL_MS);
    };
    void check();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isStopped]);

  return isClosed && !isStopped;
}
