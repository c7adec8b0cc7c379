/*
 * Draws one link as a button. A click is reported first and then handed to the caller, which
 * decides how the link opens.
 */
import type { ReactNode } from 'react';
import { useLandingClickReport } from '../analytics/useLandingClickReport';
import styles from './OfferLinkCard.module.css';

interface OfferLinkCardProps {
  label: string;
  leadingIcon: ReactNode;
  link: string;
  analyticsIndex: number;
  onClick: (link: string, category: string, subCategory: string, title: string) => void;
}

export function OfferLinkCard({ label, leadingIcon, link, analyticsIndex, onClick }: OfferLinkCardProps) {
  const reportClick = useLandingClickReport();
  // The same id marks the element and goes into the click report, so the two can be matched.
  const analyticsId = `offerLinkCard_${analyticsIndex}`;
  const follow = () => {
    reportClick(label || 'Offer Link', analyticsId);
    // The category and sub-category are passed as empty strings, and the label serves as the
    // title.
    onClick(link, '', '', label);
  };
  return (
    <div data-analytics-id={analyticsId} data-analytics-check="yes">
      <button type="button" className={styles.offerLinkCard} onClick={follow}>
        <span className={styles.icon}>{leadingIcon}</span>
        <span data-analytics-text={label}>{label}</span>
      </button>
    </div>
  );
}
