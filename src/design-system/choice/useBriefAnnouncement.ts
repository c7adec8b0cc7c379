import { useEffect, useState } from 'react';

const DURATION = 100;

/** A message for screen readers that leaves the page at once, so that the same one can be announced again. */
export function useBriefAnnouncement() {
  const [announcement, setAnnouncement] = useState({ message: '' });

  useEffect(() => {
    if (!announcement.message) return;
    const timer = setTimeout(() => setAnnouncement({ message: '' }), DURATION);
    return () => clearTimeout(timer);
  }, [announcement]);

  return [announcement.message, (message: string) => setAnnouncement({ message })] as const;
}
