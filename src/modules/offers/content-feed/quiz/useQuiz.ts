/*
 * Keeps the running state in React and lets the pure functions of quizRules work out the next one.
 * An answer goes through chooseAnswer, into the store and out to tracking. onNext only starts the
 * transition; its timer then calls finishMove, which leads to the next question or to the summary.
 * The store is read once on mounting and emptied when the quiz is finished or its record is
 * outdated.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import type {
  AnswerId,
  ContentFeedItem,
  QuizAnswer,
  QuizQuestionRecord,
} from '../../core/contentFeedRecords';
import { useOffersTracking } from '../../core/useOffersTracking';
import { toTrackedTitle } from '../useContentFeedTrack';
import {
  ANIMATION_DURATION,
  chooseAnswer,
  finishMove,
  isOutdated,
  QuizStage,
  restoreQuiz,
} from './quizRules';
import { getProgress, useQuizStore } from './useQuizStore';

/** Runs one quiz from where the client left it, stores his answers and reports his taps. */
export function useQuiz(item: ContentFeedItem, questions: readonly QuizQuestionRecord[]) {
  // A quiz without an id has no place in the store.
  const { id, feedback } = item;
  // Taken without subscribing, so saving an answer causes no further render.
  const { saveAnswer, clearQuiz } = useQuizStore.getState();
  const { addFeedbackToQueue } = useOffersFeedback();
  const { sendNow, buildOffersItemClickTrackData } = useOffersTracking();
  // Frozen on mounting. An outdated record thus stays outdated for this run, and the effect below
  // does not clear again after later answers.
  const [stored] = useState(() => (id ? getProgress(id) : undefined));
  const [state, setState] = useState(() => restoreQuiz(questions, stored));
  const { stage, index, selected } = state;

  const isFinished = stage === QuizStage.SUMMARY;
  const wasOutdated = isOutdated(questions, stored);
  useEffect(() => {
    if (id && (isFinished || wasOutdated)) clearQuiz(id);
  }, [id, isFinished, wasOutdated, clearQuiz]);

  // On the last question both the answer and the move queue a click as feedback; earlier questions
  // send analytics only.
  const report = (label: string | undefined, labelIndex: AnswerId) => {
    const analyticsId = buildCommonAnalyticsId({ position: label, index: labelIndex });
    sendNow(...buildOffersItemClickTrackData({ ...item, title: toTrackedTitle(label) }, analyticsId));
    if (index === questions.length - 1) addFeedbackToQueue(OutcomeValue.CLICKED, feedback);
  };

  const onAnswerClick = (answer: QuizAnswer) => {
    // The first answer counts; a second would add another point or overwrite the stored one.
    if (selected !== undefined) return;
    setState(chooseAnswer(questions, state, answer.id));
    if (id) saveAnswer(id, index, answer.id);
    report(answer.content, answer.id);
  };

  // Setting the state leaves `index` in this call unchanged, so the report still belongs to the
  // question being left.
  const arrive = useEffectEvent(() => {
    setState(finishMove(questions, state));
    report(questions[index]?.buttonLabel, 0);
  });
  // Unmounting during the move cancels it, and with it the report.
  useEffect(() => {
    if (stage !== QuizStage.TRANSITION) return;
    const move = setTimeout(() => arrive(), ANIMATION_DURATION);
    return () => clearTimeout(move);
  }, [stage]);

  // The answer is kept in the state, so the explanation stays visible while the old question
  // slides out.
  return { ...state, onAnswerClick, onNext: () => setState({ ...state, stage: QuizStage.TRANSITION }) };
}
