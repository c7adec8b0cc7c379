import type { AnswerId, QuizQuestionRecord } from '../../core/contentFeedRecords';
import type { QuizRecord } from './useQuizStore';

export const QuizStage = { QUESTION: 0, TRANSITION: 1, SUMMARY: 2 } as const;
export type QuizStage = (typeof QuizStage)[keyof typeof QuizStage];

/** In ms, of the move to the next question; the style sheet says the same. */
export const ANIMATION_DURATION = 500;

export interface QuizState {
  stage: QuizStage;
  /** Of the question on screen. */
  index: number;
  selected?: AnswerId;
  correctCount: number;
}

type Questions = readonly QuizQuestionRecord[];

const BEGINNING: QuizState = { stage: QuizStage.QUESTION, index: 0, correctCount: 0 };

const isRight = (question: QuizQuestionRecord | undefined, answerId: AnswerId) =>
  answerId === question?.result?.correctAnswerId;

/** The quiz has lost questions since these answers were given, so they belong to another one. */
export const isOutdated = (questions: Questions, record: QuizRecord = {}) =>
  Object.keys(record).length > questions.length;

/** Goes on after the stored answers: with the next question, or with the summary. */
export function restoreQuiz(questions: Questions, record: QuizRecord = {}): QuizState {
  const answers = Object.entries(record);
  if (answers.length === 0 || isOutdated(questions, record)) return BEGINNING;
  const correctCount = answers.filter(([index, id]) => isRight(questions[Number(index)], id)).length;
  return answers.length === questions.length
    ? { stage: QuizStage.SUMMARY, index: answers.length - 1, correctCount }
    : { stage: QuizStage.QUESTION, index: answers.length, correctCount };
}

export function chooseAnswer(questions: Questions, state: QuizState, selected: AnswerId): QuizState {
  const point = isRight(questions[state.index], selected) ? 1 : 0;
  return { ...state, selected, correctCount: state.correctCount + point };
}

export function finishMove(questions: Questions, { index, correctCount }: QuizState): QuizState {
  return index + 1 < questions.length
    ? { stage: QuizStage.QUESTION, index: index + 1, correctCount }
    : { stage: QuizStage.SUMMARY, index, correctCount };
}
