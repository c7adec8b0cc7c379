/*
 * Draws the top of a card: avatar, topic, a line with date and source, and the author if there is
 * one.
 */
import dayjs from 'dayjs';
import defaultAvatar from '@/assets/offers/defaultAvatar.svg';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import { normalizeEmptyString } from '../../core/pictures';
import styles from './FeedCard.module.css';

/** With English months in every language; empty for what is no date. */
function formatPostedAt(postedAt: ContentFeedItem['postedAt']): string {
  // dayjs takes undefined for the present moment but null for an invalid date, so without this a
  // card with no date would show today's.
  const date = dayjs(postedAt ?? null);
  return date.isValid() ? date.locale('en').format('DD MMM YYYY') : '';
}

export function CardHeader({ item: { avatar, topic, postedAt, source, author } }: { item: ContentFeedItem }) {
  // Gives "05 Oct 2026 | CIO", or just "CIO" without a date, with no stray separator.
  const origin = [formatPostedAt(postedAt), source].filter(Boolean).join(' | ');
  return (
    <div className={styles.header}>
      <img
        className={styles.avatar}
        src={normalizeEmptyString(avatar) ?? defaultAvatar}
        alt="feedsCardLogo"
        aria-hidden
        loading="lazy"
      />
      <div className={styles.headerTexts}>
        <p className={styles.topic}>{topic}</p>
        <p className={styles.byline}>{origin}</p>
        {author && <p className={styles.byline}>{author}</p>}
      </div>
    </div>
  );
}
