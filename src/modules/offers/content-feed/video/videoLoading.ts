const MOST_FAILURES = 3;
/** A failure this many seconds of the video away from the last one begins a new row. */
const PROGRESS_SECONDS = 3;

export interface VideoLoading {
  /** A player exists while "loading" and "ready"; "resting" is the pause before the next attempt. */
  phase: 'far' | 'loading' | 'ready' | 'resting' | 'failed' | 'offline';
  /** Each has a player of its own, since one that has failed loads its source no second time. */
  attempt: number;
  /** In a row, and where in the video the last one was. */
  failures: number;
  failedAt: number;
}

export type LoadingEvent =
  { type: 'near' | 'ready' | 'rested' | 'tap' | 'online' | 'offline' } | { type: 'failure'; at: number };

export const NOT_LOADED: VideoLoading = { phase: 'far', attempt: 0, failures: 0, failedAt: 0 };

export const hasPlayer = ({ phase }: VideoLoading) => phase === 'loading' || phase === 'ready';

/** When a video is fetched, tried again, and given up until the client or the connection asks anew. */
export function advanceLoading(state: VideoLoading, event: LoadingEvent): VideoLoading {
  const { phase, attempt } = state;
  const anew: VideoLoading = { ...NOT_LOADED, phase: 'loading', attempt: attempt + 1 };
  switch (event.type) {
    case 'near':
      return phase === 'far' ? anew : state;
    case 'ready':
      return phase === 'loading' ? { ...state, phase: 'ready' } : state;
    case 'rested':
      return phase === 'resting' ? { ...state, phase: 'loading', attempt: attempt + 1 } : state;
    case 'tap':
      return hasPlayer(state) ? state : anew;
    case 'online':
      return phase === 'far' ? state : anew;
    case 'offline':
      return phase === 'far' ? state : { ...state, phase: 'offline' };
    case 'failure': {
      if (!hasPlayer(state)) return state;
      const failures = Math.abs(event.at - state.failedAt) < PROGRESS_SECONDS ? state.failures + 1 : 1;
      return {
        phase: failures < MOST_FAILURES ? 'resting' : 'failed',
        attempt,
        failures,
        failedAt: event.at,
      };
    }
  }
}
