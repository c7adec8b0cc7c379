/*
 * Draws a titled group of entry cards and gives each card classes for its place, so the style
 * sheet can join them. Each record is spread over the default right icon, which it may replace,
 * while its `className` gives way to the place classes.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import { CaretRight } from '@/icons/CaretRight';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import { EntryCard, type EntryCardProps } from './EntryCard';
import styles from './EntryGroup.module.css';

export interface EntryGroupProps extends ComponentProps<'div'> {
  headTitle?: ReactNode;
  entryCardList: readonly EntryCardProps[];
}

/** Entry cards joined into one block. */
export function EntryGroup({
  headTitle,
  entryCardList,
  className,
  role = 'group',
  'aria-label': ariaLabel = 'EntryGroup',
  'aria-labelledby': labelledBy,
  ...others
}: EntryGroupProps) {
  // Unique per group, so several groups on a page do not share an id. `aria-labelledby` outranks
  // `aria-label`, so the default "EntryGroup" names the group just when there is neither a title
  // nor a label reference from the caller.
  const titleId = `entry-group-title-${useId()}`;
  // One card gives 0, so it is first, last and single at once. With three cards, indexes 0 and 1
  // have a next card and 2 is the last. An empty list gives -1 and draws no card.
  const last = entryCardList.length - 1;
  return (
    // biome-ignore lint/a11y/useAriaPropsSupportedByRole: a group, unless the caller says otherwise
    <div
      {...others}
      className={joinClasses(styles.entryGroupContainer, className)}
      role={role}
      aria-label={ariaLabel}
      aria-labelledby={labelledBy ?? (headTitle ? titleId : undefined)}
    >
      {headTitle && (
        <Label id={titleId} className={styles.groupTitle}>
          {headTitle}
        </Label>
      )}
      <div className={styles.entryList}>
        {entryCardList.map((card, index) => (
          <EntryCard
            // biome-ignore lint/suspicious/noArrayIndexKey: cards may share a title and keep no state
            key={index}
            rightIcon={<CaretRight width={24} height={24} color="black" aria-hidden />}
            {...card}
            className={joinClasses(
              styles.entryCard,
              index === 0 && styles.firstCard,
              index === last && styles.lastCard,
              last === 0 && styles.singleCard,
              index < last && styles.haveNextCard,
            )}
          />
        ))}
      </div>
    </div>
  );
}
