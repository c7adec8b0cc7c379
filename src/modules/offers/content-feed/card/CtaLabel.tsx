/*
 * Draws one call to action as a button and hands its link back to the caller, which does the
 * reporting and navigation.
 */
import type { ReactNode } from 'react';
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Theme } from '../../core/contentFeedRecords';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import styles from './CtaLabel.module.css';

/**
 * The colours and icon come from the caller too; an absent or empty iconUrl gives way to
 * defaultIcon.
 */
interface CtaLabelProps {
  /** In place of the frosted look. */
  className?: string;
  iconUrl?: string;
  label: string;
  link: string;
  defaultIcon: ReactNode;
  onClick: (link: string) => void;
  /** A primary one shows its icon alone. */
  type: 'primary' | 'secondary';
  analyticsId: string;
  theme: Theme;
}

/**
 * The label is always set as aria-label, since a primary button has no visible text. A className
 * replaces the frosted style alone: the classes for the type and the dark theme still apply.
 */
function CallToAction(props: CtaLabelProps) {
  const { className, iconUrl, label, link, defaultIcon, onClick, type, analyticsId, theme } = props;
  return (
    <Button
      variant="lightSecondary"
      className={joinClasses(className ?? styles.frosted, styles[type], theme === Theme.DARK && styles.dark)}
      aria-label={label}
      data-analytics-id={analyticsId}
      onClick={() => onClick(link)}
    >
      <span className={styles.icon}>{iconUrl ? <img src={iconUrl} alt="ctaIcon" /> : defaultIcon}</span>
      {type === 'secondary' && <span className={styles.label}>{label}</span>}
    </Button>
  );
}

export const CtaLabel = withEmptyCheck(withPrefixProvider(CallToAction));
