/*
 * Draws one segment for each question and writes its status, relative to the current question,
 * into a data attribute.
 */
import styles from './Quiz.module.css';

const QuizStatus = { ACTIVE: 'active', INACTIVE: 'inactive', COMPLETED: 'completed' } as const;

/**
 * With question 1 current out of three, the segments are completed, active and inactive.
 */
function getStatus(index: number, currentQuestion: number) {
  if (index === currentQuestion) return QuizStatus.ACTIVE;
  return index < currentQuestion ? QuizStatus.COMPLETED : QuizStatus.INACTIVE;
}

interface QuizProgressBarProps {
  totalQuestions: number;
  /** 0 for the first. */
  currentQuestion: number;
}

/**
 * The index counts from 0 but is announced from 1: index 0 of 2 reads "1 / 2".
 */
export function QuizProgressBar({ totalQuestions, currentQuestion }: QuizProgressBarProps) {
  return (
    <div
      className={styles.progress}
      role="progressbar"
      aria-label={`${currentQuestion + 1} / ${totalQuestions}`}
      aria-valuenow={currentQuestion + 1}
      aria-valuemax={totalQuestions}
    >
      {[...Array(totalQuestions).keys()].map((question) => (
        <span key={`question-${question}`} data-status={getStatus(question, currentQuestion)} />
      ))}
    </div>
  );
}
