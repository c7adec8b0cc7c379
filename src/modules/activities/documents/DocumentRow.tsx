/*
 * Draws a document as one button with two lines: the title with a tag or a download mark, then the
 * account with the date. The caller decides through the tag whether the row can be tapped, and
 * what a tap does.
 */
import type { ComponentType } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { IconProps } from '@/icons/IconProps';
import type { DocumentRecord } from '../api';
import { AccountLine } from '../common/AccountLine';
import { FileArrowDownIcon } from '../common/icons';
import styles from './DocumentRow.module.css';

/** Why a document can't be opened. */
export type DocumentStatus = 'requested' | 'failed';

interface DocumentRowProps {
  record: DocumentRecord;
  title: string;
  date: string;
  accountIcon: ComponentType<IconProps>;
  /**
   * Undefined means that the document can be opened. Otherwise the status picks the tag's CSS
   * class and the text is shown as given.
   */
  tag: { status: DocumentStatus; text: string } | undefined;
  onOpen: () => void;
}

/** A statement or an advice in its list. It opens unless it has a tag. */
export function DocumentRow({ record, title, date, accountIcon, tag, onOpen }: DocumentRowProps) {
  // The explicit spaces keep the parts apart in the button's text, because JSX drops line breaks
  // between elements.
  return (
    <button type="button" className={styles.row} disabled={tag !== undefined} onClick={onOpen}>
      <span className={styles.titleLine}>
        <span className={styles.title}>{title}</span>{' '}
        {tag ? (
          <span className={joinClasses(styles.tag, styles[tag.status])}>{tag.text}</span>
        ) : (
          <FileArrowDownIcon className={styles.mark} aria-hidden />
        )}
      </span>{' '}
      <AccountLine
        icon={accountIcon}
        fallback={`${record.portfolioNo ?? ''} (${record.investmentCenterCd ?? ''})`}
      >
        {date}
      </AccountLine>
    </button>
  );
}
