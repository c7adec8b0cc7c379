import { useEffect, useState } from 'react';
import styles from './IdleWarningCountdown.module.css';

interface IdleWarningCountdownProps {
  initialSeconds: number;
  renderMessage: (seconds: number) => string;
}

/** A text that tells the seconds left. Nothing happens at zero: the idle timer ends the session. */
export function IdleWarningCountdown({ initialSeconds, renderMessage }: IdleWarningCountdownProps) {
  const [secondsLeft, setSecondsLeft] = useState(initialSeconds);

  useEffect(() => {
    const endsAt = Date.now() + initialSeconds * 1000;
    const update = () => setSecondsLeft(Math.max(0, Math.round((endsAt - Date.now()) / 1000)));
    update();
    const interval = setInterval(update, 1000);
    return () => clearInterval(interval);
  }, [initialSeconds]);

  return <div className={styles.message}>{renderMessage(secondsLeft)}</div>;
}
