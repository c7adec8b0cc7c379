import type { ComponentType, ReactNode } from 'react';
import type { IconProps } from '@/icons/IconProps';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import styles from './AccountLine.module.css';

interface AccountLineProps {
  icon: ComponentType<IconProps>;
  /** Stands when no account has been chosen. */
  fallback?: string;
  /** At the line's end. */
  children: ReactNode;
}

/** The line of a row that names the chosen portfolio or CIF. */
export function AccountLine({ icon: Icon, fallback, children }: AccountLineProps) {
  const label = useActivitiesHistoryStore((state) => state.selectedPortfolioLabel);
  return (
    <span className={styles.line}>
      <span className={styles.account}>
        <Icon aria-hidden />
        {label || fallback}
      </span>{' '}
      <span>{children}</span>
    </span>
  );
}
