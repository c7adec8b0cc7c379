import { useEffect, useState } from 'react';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import videoPosterImage from '../artwork/videoPoster.png?inline';
import { isVideoUrl, type RichNotificationPayload } from '../payloads';
import styles from './NotificationMedia.module.css';

interface MediaProps {
  address: string;
  text: string | undefined;
}

/** The page has slid in by then. */
const VIDEO_DELAY = 500;

export function NotificationMedia({ notificationPayload }: { notificationPayload: RichNotificationPayload }) {
  const { richMediaURL: address, alternateText } = notificationPayload;
  if (!address) return null;
  const Media = isVideoUrl(address) ? Video : Picture;
  return <Media key={address} address={address} text={alternateText} />;
}

const placeholder = <Skeleton containerClassName={styles.skeleton} height="100%" />;

function Video({ address, text }: MediaProps) {
  const [isStarted, setStarted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setStarted(true), VIDEO_DELAY);
    return () => clearTimeout(timer);
  }, []);

  if (!isStarted) return placeholder;
  return (
    // biome-ignore lint/a11y/useMediaCaption: the notice brings none
    <video className={styles.video} src={address} poster={videoPosterImage} autoPlay playsInline controls>
      {text}
    </video>
  );
}

function Picture({ address, text = '' }: MediaProps) {
  const [hasArrived, setArrived] = useState(false);
  const show = () => setArrived(true);
  return (
    <>
      {!hasArrived && placeholder}
      <img
        className={hasArrived ? styles.picture : styles.awaited}
        src={address}
        alt={text}
        onLoad={show}
        onError={show}
      />
    </>
  );
}
