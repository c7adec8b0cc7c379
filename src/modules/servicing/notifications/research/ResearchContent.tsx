import { splitContent } from '../../records/researchDocuments';
import styles from './ResearchContent.module.css';

/** A headline with its bullet points. */
export function ResearchContent({ content }: { content: string }) {
  const { headline, points } = splitContent(content);
  return (
    <div className={styles.content}>
      {headline && <p className={styles.summary}>{headline}</p>}
      <ul className={styles.points}>
        {points.map((point, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: points may repeat, and never move
          <li key={place}>{point}</li>
        ))}
      </ul>
    </div>
  );
}
