/*
 * Draws a card whose whole header is a button that opens and closes the content below. The card
 * keeps no open state: it reports a click through `onToggle`, and the parent answers with a new
 * `isExpanded`.
 */
import { type ReactNode, type Ref, useId } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { Expandable } from './Expandable';
import styles from './ExpandableCard.module.css';

interface ExpandableCardProps {
  className?: string | undefined;
  /** Above the header. */
  intro?: ReactNode;
  icon?: ReactNode;
  /** The header's text and figures. */
  header: ReactNode;
  /**
   * Reaches the button itself, not the card around it, so the parent can focus it.
   */
  headerRef?: Ref<HTMLButtonElement>;
  analyticsId: string;
  isExpanded: boolean;
  onToggle: () => void;
  /**
   * Stay mounted while the card is closed, as `Expandable` only makes them inert; their state and
   * effects live on.
   */
  children: ReactNode;
}

/** A card of the home: its header tells the sum, and opens what it is made of. */
export function ExpandableCard({
  className,
  intro,
  icon,
  header,
  headerRef,
  analyticsId,
  isExpanded,
  onToggle,
  children,
}: ExpandableCardProps) {
  // Unique for each card on the page, so that `aria-controls` points to this card's own content.
  const contentId = useId();
  return (
    <section className={joinClasses(styles.card, className)}>
      {intro}
      <h3>
        <button
          ref={headerRef}
          type="button"
          className={styles.header}
          data-analytics-id={analyticsId}
          aria-expanded={isExpanded}
          aria-controls={contentId}
          onClick={onToggle}
        >
          {icon && <span className={styles.icon}>{icon}</span>}
          {header}
          <CaretDown
            className={styles.arrow}
            width={20}
            height={20}
            color="var(--zv-blue-main)"
            strokeWidth={1.5}
            aria-hidden
          />
        </button>
      </h3>
      <Expandable id={contentId} isExpanded={isExpanded}>
        {children}
      </Expandable>
    </section>
  );
}
