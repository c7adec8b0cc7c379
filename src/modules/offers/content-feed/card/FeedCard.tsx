/*
 * Draws one item of the feed as a card. The category picks the body from BODIES; the frame,
 * header, description and footer are the same for all, and the title is left out for a podcast.
 * Data flows down from the item, but the body can also report upwards through handleChange. Card
 * keeps that report as state, and the progress bar above the body is drawn from it.
 */
import { type ComponentType, useState } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { isMember } from '@/services/environment/environment';
import { type ContentFeedItem, FeedCategory, Theme } from '../../core/contentFeedRecords';
import { toBackground } from '../../core/pictures';
import { ResponsiveHtml } from '../../core/ResponsiveHtml';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { Article } from '../article/Article';
import { MarketMovement } from '../market-movement/MarketMovement';
import { Podcast } from '../podcast/Podcast';
import { TopClientQuestions } from '../questions/TopClientQuestions';
import { Quiz, type QuizProps } from '../quiz/Quiz';
import { QuizProgressBar } from '../quiz/QuizProgressBar';
import { QuizStage } from '../quiz/quizRules';
import { Shorts, Video } from '../video/Video';
import { CardFooter } from './CardFooter';
import { CardFrame } from './CardFrame';
import { CardHeader } from './CardHeader';
import styles from './FeedCard.module.css';

/** Only the quiz has a progress to report. */
const BODIES: Record<FeedCategory, ComponentType<QuizProps>> = {
  [FeedCategory.ARTICLE]: Article,
  [FeedCategory.VIDEO]: Video,
  [FeedCategory.SHORTS]: Shorts,
  [FeedCategory.PODCAST]: Podcast,
  [FeedCategory.MARKET_MOVEMENT]: MarketMovement,
  [FeedCategory.QUIZ]: Quiz,
  [FeedCategory.QUESTIONS]: TopClientQuestions,
};

function Card({ data }: { data: ContentFeedItem }) {
  const { category, theme, title, description, background } = data;
  // The total of 0 keeps the progress bar away until the quiz has made its first report.
  const [quiz, setQuiz] = useState({ total: 0, index: 0, stage: QuizStage.QUESTION as QuizStage });
  // This return has to stay below useState, as React needs the same hooks in the same order at
  // each drawing. An unknown category must stop here, since BODIES would give no component for it.
  if (!isMember(FeedCategory, category) || theme === Theme.OLD) return null;

  const Body = BODIES[category];
  // A quiz of one question gets no bar, as 1 > 1 fails; one of three has it until the summary
  // stage.
  const showsProgress = category === FeedCategory.QUIZ && quiz.total > 1 && quiz.stage !== QuizStage.SUMMARY;
  return (
    <CardFrame item={data}>
      <div
        className={joinClasses(
          styles.card,
          theme === Theme.DARK && styles.dark,
          background && styles.pictured,
        )}
        style={toBackground(background)}
      >
        <CardHeader item={data} />
        {showsProgress && <QuizProgressBar totalQuestions={quiz.total} currentQuestion={quiz.index} />}
        {category !== FeedCategory.PODCAST && (
          <ResponsiveHtml tag="h3" className={styles.title} html={title} />
        )}
        <ResponsiveHtml className={styles.description} html={description} />
        <Body data={data} handleChange={(total, index, stage) => setQuiz({ total, index, stage })} />
        <CardFooter item={data} />
      </div>
    </CardFrame>
  );
}

/** What all cards of the feed share, around the body of their category. */
export const FeedCard = withEmptyCheck(withPrefixProvider(Card));
