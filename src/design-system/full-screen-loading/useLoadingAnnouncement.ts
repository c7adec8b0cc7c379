import { useEffect, useRef, useState } from 'react';

interface LoadingAnnouncement {
  loading: boolean;
  enabled: boolean;
  startText: string;
  endText: string;
}

const ANNOUNCEMENT_DURATION = 100;

/** What a screen reader is to be told now: that loading starts, and, only after it had started, that it ended. */
export function useLoadingAnnouncement({
  loading,
  enabled,
  startText,
  endText,
}: LoadingAnnouncement): string {
  const [announcement, setAnnouncement] = useState('');
  const hasStarted = useRef(false);
  const text = loading ? startText : endText;

  useEffect(() => {
    if (!enabled || (!loading && !hasStarted.current)) return;
    hasStarted.current = loading;
    setAnnouncement(text);
    const timer = setTimeout(() => setAnnouncement(''), ANNOUNCEMENT_DURATION);
    return () => clearTimeout(timer);
  }, [loading, enabled, text]);

  return enabled ? announcement : '';
}
