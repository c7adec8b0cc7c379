import type { OfferFeedback } from '@/modules/shared/offer-feedback/offerRecords';

type ValueOf<Members> = Members[keyof Members];

export const FeedCategory = {
  ARTICLE: 'article',
  VIDEO: 'video',
  PODCAST: 'podcast',
  SHORTS: 'shorts',
  QUESTIONS: 'questions',
  MARKET_MOVEMENT: 'market-movement',
  QUIZ: 'quiz',
} as const;
export type FeedCategory = ValueOf<typeof FeedCategory>;

export const FeedArticleType = { MULTIPLE_CARD: 'multiple-card', SINGLE_CARD: 'single-card' } as const;
export type FeedArticleType = ValueOf<typeof FeedArticleType>;

export const CardSize = { SMALL: 'small', MEDIUM: 'medium', LARGE: 'large' } as const;
export type CardSize = ValueOf<typeof CardSize>;

/** A dark card has light texts; an old one is not shown. */
export const Theme = { DARK: 'DARK', LIGHT: 'LIGHT', OLD: 'OLD' } as const;
export type Theme = ValueOf<typeof Theme>;

/** What analytics call the media. */
export const TrackMediaType = { video: 'video', podcast: 'podcast', short: 'short' } as const;
export type TrackMediaType = ValueOf<typeof TrackMediaType>;

/** A call to action. */
export interface FeedCta {
  label?: string;
  /** A route, a deep link or a web address. */
  link?: string;
  iconUrl?: string;
}

/** Its texts are markup. */
export interface FeedArticle {
  id?: string;
  title?: string;
  description?: string;
  link?: string;
  imageUrl?: string;
  bottomText?: string;
  bottomTextImage?: string;
}

interface FeedVideo {
  /** A file or an HLS playlist. */
  videoUrl?: string;
  /** The poster. */
  imageUrl?: string;
}

/** Shown as the back end has formatted it. */
export interface ProductItem {
  index?: string;
  price?: string;
  /** Begins with its sign. */
  change?: string;
}

export interface MarketPanel {
  productGroup?: readonly {
    productId?: string;
    productName?: string;
    productItems?: readonly ProductItem[];
  }[];
}

export type AnswerId = string | number;

export interface QuizAnswer {
  id: AnswerId;
  content?: string;
}

export interface QuizQuestionRecord {
  question?: string;
  answerList?: readonly QuizAnswer[];
  /** The explanation is markup. */
  result?: { correctAnswerId?: AnswerId; explanation?: string };
  /** Of the button that moves on. */
  buttonLabel?: string;
}

export interface QuizGroup {
  /** A tip above every question. */
  title?: string;
  /** A hint under the answers, until one is chosen. */
  description?: string;
  questionList?: readonly QuizQuestionRecord[];
  message?: { success?: string; failure?: string };
  scoreSummary?: {
    title?: string;
    /** The verdict, as markup, by the count of right answers. */
    points?: Readonly<Record<string, string>>;
    /** The description is markup. */
    note?: { title?: string; description?: string };
  };
  /** The text of the question on screen, for analytics. */
  currentQuestion?: string;
}

export interface Author {
  id?: string;
  name?: string;
  designation?: string;
  image?: string;
}

export interface TopClientQuestionsContent {
  tag?: string;
  /** Markup, like the answer. */
  question?: string;
  shortAnswer?: string;
  authors?: readonly Author[];
  bottomTextQuestion?: string;
  bottomTextAnswer?: string;
  /** The arrow after either of the two. */
  bottomTextImage?: string;
}

/** One card. Its category says which of the contents it shows. */
export interface ContentFeedItem {
  id?: string;
  category?: FeedCategory;
  theme?: Theme;
  topic?: string;
  /** Markup, like the description. */
  title?: string;
  description?: string;
  avatar?: string;
  /** In ISO 8601, or milliseconds since the epoch. */
  postedAt?: string | number;
  source?: string;
  author?: string;
  background?: string;
  /** Behind the tiles of articles. */
  innerBackground?: string;
  primaryCta?: FeedCta;
  secondaryCta?: FeedCta;
  /** A card without it is not watched for being seen. */
  feedback?: OfferFeedback;
  analyticsId?: string;
  currentQuestion?: string;
  articleType?: FeedArticleType;
  cardSize?: CardSize;
  articleContent?: FeedArticle;
  articleList?: readonly FeedArticle[];
  videoContent?: FeedVideo;
  shortsContent?: FeedVideo;
  podcastContent?: { podcastUrl?: string; imageUrl?: string; description?: string };
  marketMovementContent?: { marketMovementList?: readonly MarketPanel[] };
  quizGroup?: QuizGroup;
  topClientQuestionsContent?: TopClientQuestionsContent;
}

export interface CustomerNeed {
  id?: string | number;
  name?: string;
  icon?: string;
  link?: string;
}

export interface ContentFeedData {
  newFeedCount?: number;
  feedList?: readonly ContentFeedItem[];
  /** The feed holds something that the client has not seen. */
  isNew?: boolean;
  customerNeeds?: { list?: readonly CustomerNeed[] };
}
