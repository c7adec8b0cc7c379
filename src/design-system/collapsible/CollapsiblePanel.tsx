import { type KeyboardEventHandler, type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { CaretDown } from '@/icons/CaretDown';
import { CaretUp } from '@/icons/CaretUp';
import { EntryCard } from '../entry-card/EntryCard';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import styles from './CollapsiblePanel.module.css';

export interface CollapsiblePanelProps {
  title?: ReactNode;
  titleClassName?: string;
  subTitle?: ReactNode;
  leftIcon?: ReactNode;
  /** Whether the panel is open at first. */
  defaultInExpand?: boolean;
  expandElement?: ReactNode;
  /** A text after `expandElement`; its line breaks are kept. */
  expandContent?: ReactNode;
  /** Class of the opened body, not of the panel. */
  className?: string;
  tabIndex?: number;
  'aria-label'?: string;
  'aria-labelledby'?: string;
  /** "true" keeps a title that is the client's data out of reports. */
  'data-analytics-disabled'?: 'true';
  onKeyDown?: KeyboardEventHandler<HTMLDivElement>;
}

/** An entry card that opens a body below it. */
export function CollapsiblePanel({
  title,
  titleClassName,
  subTitle,
  leftIcon,
  defaultInExpand = false,
  expandElement,
  expandContent,
  className,
  tabIndex = 0,
  'aria-label': ariaLabel,
  'aria-labelledby': labelledBy,
  'data-analytics-disabled': isUnreported,
  onKeyDown,
}: CollapsiblePanelProps) {
  const contentId = `collapsible-content-${useId()}`;
  const bodyRef = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(defaultInExpand);
  // A panel that is open at first has its height at once, and pushes nothing away.
  const [height, setHeight] = useState<number | 'auto'>(defaultInExpand ? 'auto' : 0);

  // The area follows its body, which may grow while it is open.
  useEffect(() => {
    const body = bodyRef.current;
    if (!isOpen || !body) return;
    const follow = () => setHeight(body.offsetHeight);
    follow();
    const observer = new ResizeObserver(follow);
    observer.observe(body);
    return () => {
      observer.disconnect();
      setHeight(0);
    };
  }, [isOpen]);

  const Caret = isOpen ? CaretUp : CaretDown;
  return (
    <div className={joinClasses(styles.panelContainer, isOpen && styles.inExpanded)}>
      <EntryCard
        className={styles.entryCard}
        title={title}
        titleClassName={titleClassName}
        description={subTitle}
        leftIcon={leftIcon}
        rightIcon={<Caret aria-hidden />}
        role="button"
        tabIndex={tabIndex}
        aria-controls={contentId}
        aria-expanded={isOpen}
        aria-label={ariaLabel}
        aria-labelledby={labelledBy}
        data-analytics-disabled={isUnreported}
        onKeyDown={onKeyDown}
        onClick={() => setIsOpen(!isOpen)}
      />
      <div
        id={contentId}
        className={styles.expandableContent}
        style={{ height }}
        inert={!isOpen}
        data-testid="expandable-content"
      >
        <div ref={bodyRef} className={joinClasses(styles.expandableBody, className)}>
          {expandElement}
          {expandContent && (
            <div className={styles.expandableDescWrapper}>
              <Label variant="subText" className={styles.expandableDesc}>
                {expandContent}
              </Label>
            </div>
          )}
        </div>
      </div>
    </div>
  );
}
