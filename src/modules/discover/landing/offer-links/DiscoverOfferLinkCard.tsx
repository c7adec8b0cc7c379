/*
 * Draws one offer link as a single wide button. It keeps no state and does not navigate itself: a
 * press hands the link back to the parent through onClick.
 */
import type { ReactNode } from 'react';
import { CaretRight } from '@/icons/CaretRight';
import styles from './DiscoverOfferLinkCard.module.css';

interface DiscoverOfferLinkCardProps {
  label: string;
  /**
   * An empty string leaves out the whole span, not just its text.
   */
  actionLabel: string;
  icon: ReactNode;
  link: string;
  /**
   * Becomes part of the analytics id, so index 0 gives offerLinkCard_0.
   */
  analyticsIndex: number;
  onClick: (link: string) => void;
}

export function DiscoverOfferLinkCard({
  label,
  actionLabel,
  icon,
  link,
  analyticsIndex,
  onClick,
}: DiscoverOfferLinkCardProps) {
  return (
    <div
      className={styles.wrapper}
      data-analytics-id={`offerLinkCard_${analyticsIndex}`}
      data-analytics-check="yes"
    >
      <button type="button" className={styles.card} onClick={() => onClick(link)}>
        <span className={styles.label} data-analytics-text={label}>
          {label}
        </span>
        {actionLabel && <span className={styles.actionLabel}>{actionLabel}</span>}
        <span className={styles.icon}>{icon}</span>
        <CaretRight color="#0473EA" width={24} height={24} aria-hidden />
      </button>
    </div>
  );
}
