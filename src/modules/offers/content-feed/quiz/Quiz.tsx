/*
 * Shows a quiz as a strip of panes: one at rest, and the old and the next side by side during a
 * move. The state comes from useQuiz; this component adds the gliding height, the focus, the
 * impressions and the news for the host. A press on the button runs moveOn, which fixes the height
 * and starts the transition; when its timer ends, the strip shrinks to the pane that has come.
 * Panes are keyed by their place, so that pane keeps its DOM node when it becomes the current one.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { ContentFeedItem, QuizGroup } from '../../core/contentFeedRecords';
import { useInView } from '../../core/useInView';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { useContentFeedTrack } from '../useContentFeedTrack';
import styles from './Quiz.module.css';
import { QuizQuestion } from './QuizQuestion';
import { QuizSummary } from './QuizSummary';
import { QuizStage } from './quizRules';
import { useGlidingHeight } from './useGlidingHeight';
import { useQuiz } from './useQuiz';

export interface QuizProps {
  data: ContentFeedItem;
  /** Hears where the quiz stands, when it first shows and at every change of stage. */
  handleChange?: (totalQuestions: number, currentIndex: number, stage: QuizStage) => void;
}

function RunningQuiz({ data, group, handleChange }: QuizProps & { group: QuizGroup }) {
  const { questionList = [], title, description, message, scoreSummary } = group;
  const total = questionList.length;
  const { stage, index, selected, correctCount, onAnswerClick, onNext } = useQuiz(data, questionList);
  // Stage and answer together name the content. The step also changes on answering, but the height
  // then glides only if it is still held from a move.
  const { boxRef, contentRef, hold } = useGlidingHeight(`${stage} ${selected}`);

  // An effect event sees the latest index and handler without making the effect run again for
  // them. A quiz of two reports index and stage as 0/0, 0/1, 1/0, 1/1 and 1/2.
  const tellHost = useEffectEvent((now: QuizStage) => handleChange?.(total, index, now));
  useLayoutEffect(() => tellHost(stage), [stage]);

  const { trackImpression } = useContentFeedTrack();
  const observed = useInView(() => {
    // The summary is no question and counts as no view.
    if (stage === QuizStage.SUMMARY) return;
    trackImpression({ ...data, quizGroup: { ...group, currentQuestion: questionList[index]?.question } });
  }, 0.95);

  // The button that was pressed leaves with its question: the focus goes on to what has come.
  const takesFocus = useRef(false);
  // A ref callback made anew in a render is called again, first with null and then with the pane,
  // so the flag limits this to one run after a move. During the transition it waits, since both
  // panes are there. The focus is taken only if it fell back to the body with the removed button;
  // a client who has put it elsewhere keeps it.
  const focusPane = (pane: HTMLElement | null) => {
    if (!pane || !takesFocus.current || stage === QuizStage.TRANSITION) return;
    takesFocus.current = false;
    boxRef.current?.scrollTo({ top: 0 });
    if (document.activeElement === document.body) pane.focus({ preventScroll: true });
  };
  const moveOn = () => {
    // The old question is not inert during the move, so a further press arrives here and must be
    // dropped.
    if (stage !== QuizStage.QUESTION) return;
    takesFocus.current = true;
    // Has to come before onNext: the height is measured while the old content still stands alone.
    hold();
    onNext();
  };

  /** The summary has the place after the last question. */
  const current = stage === QuizStage.SUMMARY ? total : index;
  // Leaving the last of two questions gives [1, 2]. Place 2 has no question, so the summary slides
  // in there, already with the final score.
  const places = stage === QuizStage.TRANSITION ? [current, current + 1] : [current];
  return (
    <div ref={observed} className={styles.quiz}>
      <div ref={boxRef} className={styles.box}>
        <div
          ref={contentRef}
          className={joinClasses(styles.strip, stage === QuizStage.TRANSITION && styles.moving)}
        >
          {places.map((place) => {
            const question = questionList[place];
            return (
              <div
                key={place}
                ref={focusPane}
                className={styles.pane}
                tabIndex={-1}
                inert={place !== current}
              >
                {question ? (
                  <QuizQuestion
                    {...{ title, description, message, question, onAnswerClick }}
                    selected={place === current ? selected : undefined}
                    onNext={moveOn}
                  />
                ) : (
                  <QuizSummary correctCount={correctCount} total={total} scoreSummary={scoreSummary} />
                )}
              </div>
            );
          })}
        </div>
      </div>
    </div>
  );
}

function QuizCard({ data, handleChange }: QuizProps) {
  const { id, quizGroup } = data;
  // A quiz without questions draws nothing. The key restarts the state for another quiz, because
  // stored progress is read only on mounting.
  if (!quizGroup?.questionList?.length) return null;
  return <RunningQuiz key={id} data={data} group={quizGroup} handleChange={handleChange} />;
}

/** Questions one at a time, each with its explanation, and a score at the end. */
export const Quiz = withEmptyCheck(withPrefixProvider(QuizCard));
