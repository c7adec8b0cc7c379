import { useEffect, useState } from 'react';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { describeFailure } from '@/services/logging/describeFailure';
import type { DxaRequestHeader } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { isFields } from '@/services/unknownValues';

interface KeepAliveOptions {
  /** Seconds between two requests. */
  offsetTime: number;
  expBaseUrl: string;
  expHeader: DxaRequestHeader;
}

const KEEP_ALIVE_SUCCESS_STATUS = 1;

/** Keeps the back end's session alive from a browser. A request that fails ends the session. */
export function useWebKopaSessionTimer() {
  const [timer] = useState(createKeepAliveTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}

function createKeepAliveTimer() {
  let interval: ReturnType<typeof setInterval> | undefined;
  let requests: AbortController | undefined;

  const stop = (): void => {
    clearInterval(interval);
    requests?.abort();
  };

  const start = (options: KeepAliveOptions): void => {
    stop();
    requests = new AbortController();
    const { signal } = requests;
    const beat = () => void keepAlive(options, signal);
    beat();
    interval = setInterval(beat, options.offsetTime * 1000);
  };

  return { start, stop };
}

async function keepAlive(options: KeepAliveOptions, signal: AbortSignal): Promise<void> {
  if (isAnsweredOnDevice() || (await isKeptAlive(options, signal))) return;
  // An answer that comes after the stop belongs to a session that has ended in another way.
  if (!signal.aborted) EventBus.getInstance().emit(AppEvent.SessionInvalidated);
}

/** No back end knows of a session in the mock environment, or of a tester's. */
function isAnsweredOnDevice(): boolean {
  return useTesterModeStore.getState().isTesterMode || useConfigStore.getState().getEnv() === Envs.MOCK;
}

async function isKeptAlive(
  { expBaseUrl, expHeader }: KeepAliveOptions,
  signal: AbortSignal,
): Promise<boolean> {
  try {
    const response = await fetch(expBaseUrl, {
      method: 'POST',
      credentials: 'include',
      headers: { 'Content-Type': 'application/json', ...expHeader },
      body: JSON.stringify({ requestHeader: expHeader, requestBody: {} }),
      signal,
    });
    const answer: unknown = await response.json();
    return (
      isFields(answer) &&
      isFields(answer.responseHeader) &&
      answer.responseHeader.status === KEEP_ALIVE_SUCCESS_STATUS
    );
  } catch (error) {
    if (!signal.aborted) {
      console.error('[useWebKopaSessionTimer] keep-alive request failed', describeFailure(error));
    }
    return false;
  }
}
