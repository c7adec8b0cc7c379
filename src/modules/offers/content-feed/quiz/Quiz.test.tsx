/*
 * Plays whole quizzes through the feed card, with fake timers in place of the 500 ms move between
 * questions. Stored progress is seeded before the first render, because the quiz reads it once on
 * mounting. The tests then tap buttons by their text and compare what the card shows, what the
 * store keeps, and which clicks, views and feedback were reported.
 */
import { listFeedback, listViews, renderInOffers } from '@kit/renderInOffers';
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import { FeedCard } from '../card/FeedCard';
import { getProgress, type QuizRecord, useQuizStore } from './useQuizStore';

/**
 * Answer 0, "Quite so", is the right one in both questions, so a tap on "No" always loses the
 * point.
 */
const ask = (question: string) => ({
  question,
  answerList: [
    { id: 0, content: 'Quite so' },
    { id: 1, content: 'No' },
  ],
  result: { correctAnswerId: 0 },
  buttonLabel: 'Go on',
});

const data: ContentFeedItem = {
  id: 'q',
  category: 'quiz',
  topic: 'Markets',
  feedback: { name: 'quiz', interactionId: '1' },
  quizGroup: {
    questionList: [ask('A Bond?'), ask('A Share?')],
    message: { success: 'Right', failure: 'Wrong' },
    scoreSummary: { points: { 1: 'Half-way' } },
  },
};

function draw(stored: QuizRecord = {}) {
  const prepare = () => useQuizStore.setState({ quizProgress: { q: stored } });
  return renderInOffers(<FeedCard data={data} />, { prepare });
}
/**
 * Takes the first match, because two questions are on the page during a move.
 */
const tap = (name: RegExp) => fireEvent.click(screen.getAllByRole('button', { name })[0] as HTMLElement);
const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const readCard = () => screen.getByRole('article').textContent;

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('takes one answer and one move for each question, and ends on the score', () => {
  const { tracked, reportSeen } = draw();
  reportSeen(0.95);
  tap(/Quite so/);
  // This second answer is dropped: the store still holds answer 0 for question 0.
  tap(/No/);
  expect(readCard()).toContain('Right');
  expect(getProgress('q')).toEqual({ 0: 0 });
  tap(/Go on/);
  pass(400);
  // Comes 400 ms into the move and is ignored. The first move goes on, and 100 ms more complete
  // its 500.
  tap(/Go on/);
  pass(100);
  expect(screen.getByRole('heading').textContent).toBe('A Share?');
  expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('2');
  // Question 0 is not the last, so neither its answer nor its move has queued feedback.
  expect(listFeedback()).toEqual([]);

  tap(/No/);
  expect(readCard()).toContain('Wrong');
  tap(/Go on/);
  pass(500);
  reportSeen(0.95);
  // Topic, score and the text for one point follow each other: one answer of two was right, which
  // picks points[1].
  expect(readCard()).toBe('Markets1 / 2Half-way');
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(getProgress('q')).toEqual({});
  // One entry is for the answer to the last question, the other for the move away from it.
  expect(listFeedback()).toEqual(['quiz Clicked', 'quiz Clicked']);
  expect(listViews()).toMatchObject([{ bannerInfo: { bannerID: 'markets-a bond?' } }]);
  expect(tracked.map(({ customLinkText }) => customLinkText)).toEqual(['quite-so', 'go-on', 'no', 'go-on']);
});

// The second half-way answer is still to come, so question 1 shows. Two answers to two questions
// lead to the score, and three answers to two questions are outdated and start afresh; both of
// these empty the record.
it.each([
  ['half-way', { 0: 0 }, 'A Share?', { 0: 0 }],
  ['at its end', { 0: 0, 1: 1 }, '1 / 2', {}],
  ['when it was longer', { 0: 0, 1: 0, 2: 0 }, 'A Bond?', {}],
])('takes up a quiz that was left %s', (_, stored, shown, kept) => {
  draw(stored);
  expect(readCard()).toContain(shown);
  expect(getProgress('q')).toEqual(kept);
});

// Unmounting clears the timer of the move, so the answer alone has been tracked, with its feedback
// because question 1 is the last.
it('reports no move of a card that has gone', () => {
  const { tracked, redraw } = draw({ 0: 0 });
  tap(/No/);
  tap(/Go on/);
  redraw(null);
  pass(500);
  expect(tracked).toHaveLength(1);
  expect(listFeedback()).toEqual(['quiz Clicked']);
});
