/*
 * Draws the two sides of a question card from one content record: the question with its authors on
 * the front, the short answer signed by the same authors on the back. Both sides end in the same
 * foot line, and what it is depends on whether it gets a handler. The front passes none, so its
 * foot is plain text and the tap is left to the surrounding card, which turns over. The back
 * passes one, so its foot is a button that follows the link of the primary call to action.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import type { Author, FeedCta, TopClientQuestionsContent } from '../../core/contentFeedRecords';
import { hasValidImage } from '../../core/pictures';
import styles from './TopClientQuestions.module.css';

/**
 * Serves as React key. An author without an id is told apart by name and designation together, so
 * two authors of one name still differ when their designations do.
 */
const identify = ({ id, name, designation }: Author) => id ?? `${name}-${designation}`;

/** The line at the foot of a face; a button when it has something to do. */
function BottomCta({ text, imageUrl, onClick }: { text?: string; imageUrl?: string; onClick?: () => void }) {
  // Beside a text the image is decoration and hidden from screen readers; alone, its alt text has
  // to name the line.
  const line = (
    <>
      {text}
      {imageUrl && <img src={imageUrl} alt="Arrow" aria-hidden={Boolean(text)} />}
    </>
  );
  // Tested on the parts, since the fragment above is an element even when both are missing.
  if (!text && !imageUrl) return null;
  if (!onClick) return <div className={styles.bottomCta}>{line}</div>;
  return (
    <button type="button" className={styles.bottomCta} onClick={onClick}>
      {line}
    </button>
  );
}

/** The question and who answers it: side by side, or one alone with his portrait. */
export function FrontCard({ content }: { content: TopClientQuestionsContent }) {
  const { tag, question, authors = [], bottomTextQuestion, bottomTextImage } = content;
  // Exactly one author with a valid image gets a portrait. With two authors this stays undefined
  // although both may have images, and the foot then keeps its full layout.
  const portrayed = authors.length === 1 ? authors.find(({ image }) => hasValidImage(image)) : undefined;
  return (
    <>
      {tag && <p className={styles.tag}>{tag}</p>}
      <SafeHtml className={styles.question} html={question} />
      {portrayed && (
        <img className={styles.portrait} src={portrayed.image} alt={portrayed.name} loading="lazy" />
      )}
      <div className={joinClasses(styles.foot, portrayed && styles.besidePortrait)}>
        <div className={styles.authors}>
          {authors.map((author) => (
            <div key={identify(author)}>
              <p className={styles.name}>{author.name}</p>
              <p>{author.designation}</p>
            </div>
          ))}
        </div>
        <BottomCta text={bottomTextQuestion} imageUrl={bottomTextImage} />
      </div>
    </>
  );
}

export function BackCard({
  content,
  primaryCta,
}: {
  content: TopClientQuestionsContent;
  primaryCta?: FeedCta;
}) {
  const { tag, shortAnswer, authors = [], bottomTextAnswer, bottomTextImage } = content;
  const goto = useFollowLink();
  return (
    <>
      {tag && <p className={styles.tag}>{tag}</p>}
      <SafeHtml className={styles.answer} html={shortAnswer} />
      <div className={styles.foot}>
        <div className={styles.signatures}>
          {authors.map((author) => (
            <p key={identify(author)}>
              {author.designation} <span className={styles.name}>{author.name}</span>
            </p>
          ))}
        </div>
        <BottomCta
          text={bottomTextAnswer}
          imageUrl={bottomTextImage}
          onClick={() => goto(primaryCta?.link)}
        />
      </div>
    </>
  );
}
