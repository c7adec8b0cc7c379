import { memo, useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { useSanitizer } from '@/design-system/text/useSanitizer';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import styles from './NoteCard.module.css';

/** The marker before each note. */
export const ListStyleType = { DISC: 'disc', NUMBER: 'number', NONE: 'none' } as const;
export type ListStyleType = (typeof ListStyleType)[keyof typeof ListStyleType];

const styleTypeClassMap: Readonly<Record<ListStyleType, string | undefined>> = {
  [ListStyleType.DISC]: styles.disc,
  [ListStyleType.NUMBER]: styles.number,
  [ListStyleType.NONE]: styles.none,
};

interface NoteItem {
  /** May hold HTML markup; no two notes of a card are the same. */
  text: string;
  subList?: readonly string[];
}

export interface NoteCardProps {
  className?: string;
  noteList?: readonly NoteItem[];
  listStyleType?: ListStyleType;
  isShowTitle?: boolean;
  /** Whether a long list is cut until the client asks for the rest. */
  enableExpandButton?: boolean;
}

const NO_NOTES: readonly NoteItem[] = [];
const LINES_AT_FIRST = 3;

function Card({
  className,
  noteList = NO_NOTES,
  listStyleType = ListStyleType.DISC,
  isShowTitle = true,
  enableExpandButton = true,
}: NoteCardProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.note-card' });
  const listRef = useRef<HTMLUListElement>(null);
  const [isExpanded, setIsExpanded] = useState(!enableExpandButton);
  const [isLong, setIsLong] = useState(enableExpandButton);
  const sanitize = useSanitizer(noteList.flatMap(({ text, subList = [] }) => [text, ...subList]).join());

  // biome-ignore lint/correctness/useExhaustiveDependencies: other notes have another height, and so has their markup
  useLayoutEffect(() => {
    const list = listRef.current;
    if (!list || !enableExpandButton) return;
    setIsLong(list.scrollHeight > LINES_AT_FIRST * Number.parseFloat(getComputedStyle(list).lineHeight));
  }, [noteList, sanitize, enableExpandButton]);

  if (noteList.length === 0) return null;
  const isCut = enableExpandButton && !isExpanded;
  return (
    <div className={joinClasses(styles.card, className)}>
      {isShowTitle && <h2 className={styles.title}>{t('title')}</h2>}
      <ul
        ref={listRef}
        className={joinClasses(styles.list, styleTypeClassMap[listStyleType], isCut && styles.cut)}
      >
        {noteList.map(({ text, subList = [] }) => (
          <li key={text}>
            <SafeHtml html={text} />
            {subList.length > 0 && (
              <ul className={styles.disc}>
                {subList.map((note) => (
                  <li key={note}>
                    <SafeHtml html={note} />
                  </li>
                ))}
              </ul>
            )}
          </li>
        ))}
      </ul>
      {enableExpandButton && isLong && (
        <button
          type="button"
          className={styles.more}
          aria-expanded={isExpanded}
          onClick={() => setIsExpanded(!isExpanded)}
        >
          {t(isExpanded ? 'showLess' : 'showMore')}
        </button>
      )}
    </div>
  );
}

/** Notes under a title; a long list starts with its first lines. */
export const NoteCard = memo(withPrefixProvider(Card));
