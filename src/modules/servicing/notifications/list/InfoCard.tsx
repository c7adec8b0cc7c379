import type { ReactNode } from 'react';
import styles from './InfoCard.module.css';

interface InfoCardProps {
  icon?: ReactNode;
  title: string;
  description?: string;
}

/** Stands where a list has nothing to show. */
export function InfoCard({ icon, title, description }: InfoCardProps) {
  return (
    <div className={styles.card}>
      {icon && <div className={styles.icon}>{icon}</div>}
      <p className={styles.title}>{title}</p>
      {description && <p className={styles.description}>{description}</p>}
    </div>
  );
}
