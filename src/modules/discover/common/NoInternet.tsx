import { WifiNone } from '@/icons/WifiNone';
import styles from './NoInternet.module.css';

/** Stands in the place of a page of the web. */
export function NoInternet({ message }: { message: string }) {
  return (
    <div className={styles.noInternet} role="status">
      <WifiNone width={40} height={40} aria-hidden />
      {message}
    </div>
  );
}
