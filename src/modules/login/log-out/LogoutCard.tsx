import type { ReactNode } from 'react';
import { Logout } from '@/icons/Logout';
import styles from './LogoutCard.module.css';

/** The log-out on a wide screen: what happened on the left, what the client can do on the right. */
export function LogoutCard({ title, children }: { title: ReactNode; children: ReactNode }) {
  return (
    <div className={styles.card}>
      <div className={styles.head}>
        <Logout width={165} height={94} enableVwConversion={false} aria-hidden />
        <h1 className={styles.title}>{title}</h1>
      </div>
      <div className={styles.panel}>{children}</div>
    </div>
  );
}
