/*
 * Lays out the records of a drawer as an optional heading, a list of link entries and an optional
 * closing text. It holds no state and does not navigate: a tapped entry passes its link to the
 * parent through onItemClick.
 */
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { CaretRight } from '@/icons/CaretRight';
import {
  filterByStyle,
  findByStyle,
  type InvestSectionItem,
  QuickActionStyle,
} from '../stores/InvestSectionItem';
import styles from './InsuranceCardDrawerContent.module.css';
import { findIcon } from './iconsMapConfig';
import { RichText } from './RichText';

/**
 * Hidden from screen readers, as the title of the entry already says where it leads.
 */
const RightArrowIcon = () => <CaretRight color="#0473EA" aria-hidden />;

interface InsuranceCardDrawerContentProps {
  drawer: readonly InvestSectionItem[] | undefined;
  /**
   * The link is undefined for a record that has none, so the handler has to cope with that.
   */
  onItemClick: (link: string | undefined) => void;
}

/** The choices behind a quick action. */
export function InsuranceCardDrawerContent({ drawer, onItemClick }: InsuranceCardDrawerContentProps) {
  if (!drawer) return null;
  const heading = findByStyle(drawer, QuickActionStyle.Header)?.title;
  // The record itself is tested, not its description: RichText turns a missing description into an
  // empty text.
  const closing = findByStyle(drawer, QuickActionStyle.Text);
  return (
    <div className={styles.content}>
      {heading && <h2 className={styles.heading}>{heading}</h2>}
      <ul className={styles.entries}>
        {filterByStyle(drawer, QuickActionStyle.Link).map(({ title, icon, link }, place) => (
          <li key={title || place}>
            <EntryCard
              className={styles.entry}
              title={title}
              leftIcon={findIcon(icon)}
              rightIcon={<RightArrowIcon />}
              onClick={() => onItemClick(link)}
            />
          </li>
        ))}
      </ul>
      {closing && <RichText text={closing.description} />}
    </div>
  );
}
