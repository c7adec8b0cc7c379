import { useEffect, useEffectEvent } from 'react';
import { useSystemInfo } from '@/modules/shared/system-info/useSystemInfo';
import { useSystemPreference } from '@/modules/shared/system-preferences/useSystemPreference';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';

/** Asks whether the bank is open to this app: at the start, and whenever the app comes back to the foreground. */
export function SystemInfoChecker() {
  const { fetchDataAndDisplaySystemBlockers } = useSystemInfo();
  const { fetchSystemPreference } = useSystemPreference();

  const check = () => {
    void fetchDataAndDisplaySystemBlockers();
    void fetchSystemPreference();
  };

  const start = useEffectEvent(check);
  useEffect(() => start(), []);
  useSubscribeEvent({ eventType: AppEvent.ApplicationDidEnterForeground, listener: check });

  return null;
}
