/*
 * Shows the score of a finished quiz, a text that fits it and an optional note.
 */
import { SafeHtml } from '@/design-system/text/SafeHtml';
import type { QuizGroup } from '../../core/contentFeedRecords';
import styles from './Quiz.module.css';

interface QuizSummaryProps extends Pick<QuizGroup, 'scoreSummary'> {
  correctCount: number;
  total: number;
}

export function QuizSummary({ correctCount, total, scoreSummary = {} }: QuizSummaryProps) {
  // The texts in `points` are keyed by the number of right answers: one right of two picks
  // points[1], whatever the total. A quiz of a single question shows that text without the "1 / 1"
  // line.
  const { title, points, note } = scoreSummary;
  return (
    <>
      <div className={styles.verdict}>
        {title && <h4 className={styles.heading}>{title}</h4>}
        {total > 1 && (
          <p className={styles.score}>
            <span className={correctCount > 0 ? styles.points : styles.noPoints}>{correctCount}</span> /{' '}
            {total}
          </p>
        )}
        <SafeHtml html={points?.[correctCount]} />
      </div>
      {(note?.title || note?.description) && (
        <div className={styles.note}>
          <p className={styles.noteTitle}>{note.title}</p>
          <SafeHtml html={note.description} />
        </div>
      )}
    </>
  );
}
