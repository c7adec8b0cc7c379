import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { loadScript } from '@/services/loadScript';
import { deploymentSettings } from '@/services/settings';
import { untilIdle } from '@/services/untilIdle';

declare global {
  interface Window {
    /** What the profiling service's tag puts on the page. */
    threatmetrix?: {
      profile(server: string, organisationId: string, sessionId: string, pageId?: number): void;
    };
    /** Called by the profiling service when a profile is complete. */
    tmx_profiling_complete?: (sessionId: string) => void;
  }
}

/** How long a profile may keep its caller waiting. */
export const TMX_PROFILE_TIMEOUT_MS = 5000;

let loading: Promise<void> | undefined;

/**
 * Loads the profiling service's tag once for the page, which is drawn first; settles when the tag is there, has failed or
 * takes too long. The mock environment fetches nothing from outside, nor does a deployment that names no tag.
 */
export function loadTmxWebTag(): Promise<void> {
  const address = deploymentSettings.deviceProfilingTag;
  const isMock = useConfigStore.getState().getEnv() === Envs.MOCK;
  if (window.threatmetrix || isMock || !address) return Promise.resolve();
  loading ??= new Promise((resolve) => {
    setTimeout(resolve, TMX_PROFILE_TIMEOUT_MS);
    void untilIdle()
      .then(() => loadScript(address))
      .catch(() => {
        loading = undefined;
      })
      .then(resolve);
  });
  return loading;
}
