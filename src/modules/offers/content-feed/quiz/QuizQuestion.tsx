/*
 * Draws one question without any state of its own: whether `selected` is set decides between
 * asking and explaining. While it is undefined, the description shows and the answers are
 * unmarked. Once it is set, the answers get their marks and the result box appears with the
 * verdict, the explanation and the button to move on. Taps go up through the two callbacks, and
 * the new `selected` comes back down as a prop.
 */
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { Check } from '@/icons/Check';
import { X } from '@/icons/X';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import type { AnswerId, QuizAnswer, QuizGroup, QuizQuestionRecord } from '../../core/contentFeedRecords';
import styles from './Quiz.module.css';

interface QuizQuestionProps extends Pick<QuizGroup, 'title' | 'description' | 'message'> {
  question: QuizQuestionRecord;
  selected: AnswerId | undefined;
  onAnswerClick: (answer: QuizAnswer) => void;
  onNext: () => void;
}

export function QuizQuestion(props: QuizQuestionProps) {
  const { title, description, question, selected } = props;
  // Compared with undefined because 0 is a valid answer id, which a truth test would take for no
  // answer.
  const isAnswered = selected !== undefined;
  // The live region is there before the answer, so that screen readers notice the result box being
  // put into it.
  return (
    <>
      {title && <p className={styles.tip}>{title}</p>}
      <h4 className={styles.heading}>{question.question}</h4>
      <QuizAnswers {...props} />
      {description && (
        <div className={joinClasses(styles.description, !isAnswered && styles.show)} aria-hidden={isAnswered}>
          <p>{description}</p>
        </div>
      )}
      <div aria-live="polite">{isAnswered && <QuizResultBox {...props} />}</div>
    </>
  );
}

/**
 * After an answer the buttons are only aria-disabled, so they keep the focus and still send
 * clicks; useQuiz drops those.
 */
function QuizAnswers({ question: { answerList, result }, selected, onAnswerClick }: QuizQuestionProps) {
  const isAnswered = selected !== undefined;
  return (
    <div className={styles.answers}>
      {answerList?.map((answer) => {
        // The right answer is marked even if the client chose another. With 0 right and 1 chosen,
        // 0 gets the check, 1 the cross and a third answer nothing; with 0 chosen, there is no
        // cross.
        const isRight = isAnswered && answer.id === result?.correctAnswerId;
        const isWrong = !isRight && isAnswered && answer.id === selected;
        return (
          <button
            key={answer.id}
            type="button"
            className={joinClasses(styles.answer, isRight && styles.right, isWrong && styles.wrong)}
            aria-disabled={isAnswered}
            data-analytics-id={buildCommonAnalyticsId({ position: answer.content, index: answer.id })}
            onClick={() => onAnswerClick(answer)}
          >
            {answer.content}
            {isRight && <Check width={16} height={16} role="img" />}
            {isWrong && <X width={16} height={16} role="img" />}
          </button>
        );
      })}
    </div>
  );
}

/**
 * Rendered only after an answer, so `selected` is set here. A question without a correct answer id
 * therefore gets the failure message. The button depends on the label: without one, the box holds
 * just the text.
 */
function QuizResultBox({ question: { result, buttonLabel }, selected, message, onNext }: QuizQuestionProps) {
  return (
    <div className={styles.note}>
      <p className={styles.noteTitle}>
        {selected === result?.correctAnswerId ? message?.success : message?.failure}
      </p>
      <SafeHtml html={result?.explanation} />
      {buttonLabel && (
        <Button
          size="small"
          className={styles.next}
          data-analytics-id={buildCommonAnalyticsId({ position: buttonLabel, index: 0 })}
          onClick={onNext}
        >
          {buttonLabel}
        </Button>
      )}
    </div>
  );
}
