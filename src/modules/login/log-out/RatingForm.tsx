/*
 * Draws the question, the faces and the comment field without keeping any state: values and
 * setters come from `useRating`, whose caller shares them with the send button. Pressing a face
 * sets `rating`, and on the next render that face replaces the whole scale.
 */
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import styles from './RatingForm.module.css';
import { RATING_OPTIONS } from './ratingOptions';
import type { Rating } from './useRating';

/** The pressed face is gone, and the keyboard goes on from what took its place. */
const focus = (element: HTMLElement | null) => element?.focus();

/** Asks how the visit was: a face, which stays chosen, and a comment. */
export function RatingForm({ rating, setRating, comments, setComments }: Rating) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  // Ids from `useId` are unique to each instance, so label and question stay tied to their own
  // input and group.
  const inputId = useId();
  const questionId = useId();
  // Undefined at first, because `useRating` starts at 0 and the scale runs from 1 to 5. A press on
  // the third face gives 3, which finds the entry 'good'; nothing here leads back to the scale.
  const chosen = RATING_OPTIONS.find(({ value }) => value === rating);
  // `focus` is defined outside the component so that the ref stays the same function: React calls
  // it when the chosen face appears, not on each render, which would pull the focus out of the
  // comment field at every keystroke. `tabIndex={-1}` lets the div take focus from code while Tab
  // passes it by.
  return (
    <div className={styles.rating}>
      <p id={questionId} className={styles.question}>
        <strong>{t('nps_greetings')}</strong>
        {`\u00a0${t('nps_hifi_message')}\u00a0${t('nps_subtitle')}`}
      </p>
      {chosen ? (
        <div ref={focus} className={styles.chosen} tabIndex={-1}>
          <img className={styles.face} src={chosen.icon} alt={`emoji_${chosen.value}`} />
          {t(`rating.${chosen.labelKey}`)}
        </div>
      ) : (
        // biome-ignore lint/a11y/useSemanticElements: a fieldset brings a frame and a legend of its own
        <div className={styles.scale} role="group" aria-labelledby={questionId}>
          {RATING_OPTIONS.map(({ value, icon, labelKey }) => (
            <button
              key={value}
              type="button"
              className={styles.option}
              aria-label={t(`rating.${labelKey}`)}
              onClick={() => setRating(value)}
            >
              <img className={styles.face} src={icon} alt={`emoji_${value}`} />
            </button>
          ))}
        </div>
      )}
      <div>
        <label className={styles.commentLabel} htmlFor={inputId}>
          {`${t('feedback')}\u00a0`}
          <span className={styles.optional}>{t('feedback_optional')}</span>
        </label>
        <BasicInput
          id={inputId}
          className="feedback-field"
          data-testid="input-feedback"
          placeholder=""
          value={comments}
          onChange={(event) => setComments(event.target.value)}
        />
      </div>
    </div>
  );
}
