/*
 * Asks the profiler for a session id and puts it into the REST context, on its own or after
 * configuring the profiler.
 */
import { setUpService } from '@/modules/shared/log-in/useNativeSetUp';
import { useTmxSdk } from '@/services/profiling/useTmxSdk';
import { useRestContext } from '@/services/session/useRestContext';
import { usePluginConfig } from './usePluginConfig';

/** Profiles the device, so that every call names the profile. `done` is called also when that fails. */
export function useTmx() {
  const profiler = useTmxSdk();
  const { updateRestContext } = useRestContext();
  const { executeThreatMetrixConfig } = usePluginConfig();

  const profileSessionId = async (done: () => void): Promise<void> => {
    await setUpService('TMX', async () => {
      // The context changes only once a profile has come back, so a failed attempt leaves the
      // earlier id.
      updateRestContext({ tmxSessionId: (await profiler.profile()).sessionId });
    });
    done();
  };

  const configAndProfileSessionId = async (done: () => void): Promise<void> => {
    // Awaited first, because the configuration must come before the profile that depends on it.
    await executeThreatMetrixConfig();
    await profileSessionId(done);
  };

  return { profileSessionId, configAndProfileSessionId };
}
