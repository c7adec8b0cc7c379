import { create } from 'zustand';
import { onSessionEnd } from '@/services/session/sessionNumber';
import type { ZvKeyConfig } from './records';

interface Run {
  visible: boolean;
  config: ZvKeyConfig;
  /** Called once when the run completes. */
  onSuccess: () => void;
  /** Called once when it is cancelled; the error names a failure behind that as its `cause`. */
  onError: (error: Error) => void;
}

interface ZvKeyState extends Run {
  /** Another one for each run. */
  runNumber: number;
  /** Shows the flow. A run that it still showed is cancelled. */
  open: (config: ZvKeyConfig, onSuccess: () => void, onError: (error: Error) => void) => void;
  /** Ends the run as completed. */
  complete: () => void;
  /** Hides the flow. A run that has not completed is cancelled. */
  close: () => void;
  /** Does the same because of a failure. */
  fail: (failure: unknown) => void;
}

const CLOSED: Run = {
  visible: false,
  config: { isZvKeyVerified: false, requiredSteps: [] },
  onSuccess: () => {},
  onError: () => {},
};

/** The one binding of the phone that may be under way. */
export const useZvKeyStore = create<ZvKeyState>()((set, get) => ({
  ...CLOSED,
  runNumber: 0,
  open: (config, onSuccess, onError) => {
    get().close();
    set({ visible: true, config, onSuccess, onError, runNumber: get().runNumber + 1 });
  },
  complete: () => {
    const { onSuccess } = get();
    set(CLOSED);
    onSuccess();
  },
  close: () => get().fail(undefined),
  fail: (cause) => {
    const { onError } = get();
    set(CLOSED);
    onError(new Error('ZV Key register was not successful', { cause }));
  },
}));

onSessionEnd(() => useZvKeyStore.getState().close());
