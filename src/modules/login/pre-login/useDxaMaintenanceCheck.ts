import { useEffect, useEffectEvent, useState } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { DXA_API_PATHS } from '../api';
import { useDxaMutation } from '../client/useDxaMutation';

export const MAINTENANCE_POLL_INTERVAL_MS = 10_000;

/** Whether the back end is closed for maintenance; asked again and again unless `isStopped`. */
export function useDxaMaintenanceCheck({ isStopped }: { isStopped: boolean }): boolean {
  const [isClosed, setClosed] = useState(false);
  const { mutateAsync: connect } = useDxaMutation({ endpoint: DXA_API_PATHS.CONNECT });

  const ask = useEffectEvent(async (): Promise<boolean> => {
    try {
      const { data } = await connect({});
      return !data.isSuccess;
    } catch (error) {
      console.error('Error checking maintenance status:', describeFailure(error));
      return true;
    }
  });

  useEffect(() => {
    if (isStopped) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const check = async () => {
      const answer = await ask();
      if (isOver) return;
      setClosed(answer);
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
