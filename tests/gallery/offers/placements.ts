/*
 * Holds the sample offers that fill each placement: bento tiles, hero banners, cash and investment
 * suggestions, and the quick actions of the log-in page. Except for the quick actions, every entry
 * goes through `offer`, which derives its id, links and feedback from one name. The entries differ
 * in which fields they fill, so a layout meets missing titles, missing pictures, markup and
 * Chinese text. Icons are rendered to addresses while the module loads.
 */
import { ArrowsLeftRight } from '@/icons/ArrowsLeftRight';
import { ChatCircleText } from '@/icons/ChatCircleText';
import { HeroBond } from '@/icons/HeroBond';
import { HeroFunds } from '@/icons/HeroFunds';
import { HeroFX } from '@/icons/HeroFX';
import { HeroTimeDeposit } from '@/icons/HeroTimeDeposit';
import { Newspaper } from '@/icons/Newspaper';
import { ShieldCheck } from '@/icons/ShieldCheck';
import type { HoldingOffersData, LoginQuickAction } from '@/modules/offers/api';
import type { OfferFeedback, OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import { animation, file, icon } from './media';

/**
 * Only the name and the placement vary. The interaction and the rank are the same in every record,
 * so these two are what tells one record from another.
 */
export const decide = (name: string, placement: string): OfferFeedback => ({
  name,
  interactionId: '-812066440193',
  rank: 1,
  placement,
  group: 'Wealth',
  issue: 'Service',
});

/**
 * `offer('review', …)` gets the id `review` and the link `/landing/invest/review`, on the offer as
 * well as on its button. `fields` is spread last and wins over these defaults, but a `link` given
 * there would leave the button on the derived one. Without `label` the button has a link and no
 * text.
 */
const offer = (name: string, placement: string, fields: OfferItem, label?: string): OfferItem => ({
  id: name,
  link: `/landing/invest/${name}`,
  primaryCta: { label, link: `/landing/invest/${name}` },
  feedback: decide(name, placement),
  ...fields,
});

/**
 * The first two layouts hold one offer each for sales, engagement and content, and the single one
 * holds sales alone. `weekly` has an animation where its neighbours have photos, `rates` has no
 * picture and `events` has no title.
 */
export const bento: HoldingOffersData['bento'] = [
  {
    type: 'horizontal_bento',
    offers: [
      offer('review', 'sales_bento', {
        title: 'Your yearly portfolio review',
        message: 'Go through your goals and your <b>risk profile</b> with your relationship manager.',
        imageURL: file('morning.jpg'),
      }),
      offer('statements', 'engagement_bento', {
        title: 'Statements without paper',
        imageURL: file('meadow.jpg'),
      }),
      offer('weekly', 'content_bento', { title: 'The week in the markets', imageURL: animation }),
    ],
  },
  {
    type: 'vertical_bento',
    offers: [
      offer('succession', 'sales_bento', {
        title: '家族財富傳承',
        message: '及早規劃，讓您的心意與資產順利交到下一代手中。',
        imageURL: file('sand.jpg'),
      }),
      offer('rates', 'engagement_bento', { title: 'Deposit rates', message: 'Up to 3.9% in US dollars' }),
      offer('events', 'content_bento', {
        message: 'Join our autumn briefing',
        imageURL: file('morning.jpg'),
      }),
    ],
  },
  {
    type: 'single_bento',
    offers: [
      offer('private-markets', 'sales_bento', {
        title: '<span style="font-size: 22px">Private markets, opened up</span>',
        message:
          'Selected funds in private equity, credit and infrastructure, for professional investors who can wait ten years or longer for their returns.',
        imageURL: file('meadow.jpg'),
      }),
    ],
  },
];

/**
 * `outlook` has no picture, and the picture of `mainland` is a bare name instead of an address.
 * Only these two pass a label for the button.
 */
export const hero: HoldingOffersData['hero'] = [
  {
    offers: [
      offer(
        'outlook',
        'hero',
        { message: 'House view', title: 'The outlook for the quarter' },
        'Read the outlook',
      ),
      offer('lending', 'hero', {
        message: 'Lombard lending',
        title: 'Liquidity without selling what you mean to keep',
        imageURL: file('meadow.jpg'),
      }),
    ],
  },
  {
    offers: [
      offer(
        'mainland',
        'hero',
        { title: '跨境理财，一站掌握', imageURL: 'Cn_Home_Banner_Image' },
        '了解更多',
      ),
    ],
  },
];

export const smartSuggestions: OfferItem[] = [
  offer('idle-cash', 'Cash card', {
    icon: icon(HeroTimeDeposit),
    title: 'Put idle cash to work',
    content: '<b>3.9% p.a.</b> for six months',
    description: 'A time deposit in US dollars, from 100,000.',
  }),
  offer('currencies', 'Cash card', { icon: icon(HeroFX), description: '外幣兌換：全天候查看最新匯率。' }),
];

/**
 * The second description holds an entity and a long `<b>` passage, so shortening it by characters
 * could cut through a tag.
 */
export const investSuggestions: OfferItem[] = [
  offer('bonds', 'Invest card', {
    icon: icon(HeroBond),
    backgroundImg: file('morning.jpg'),
    title: 'Investment-grade bonds',
    description: 'Lock in today’s yields before rates fall further.',
  }),
  offer('funds', 'Invest card', {
    icon: icon(HeroFunds),
    backgroundImg: file('meadow.jpg'),
    title: 'Multi-asset income',
    description:
      'Your portfolio leans on a few shares. A fund of bonds, dividends &amp; property <b>spreads the risk over many markets and pays an income every month, which you may draw or reinvest as you see fit,</b> while a team of managers shifts its weights as the cycle turns. The value of a fund can fall as well as rise.',
  }),
];

/**
 * The icons are drawn in white, not in the default blue of `icon`. Two entries bring their own
 * colour, one by name and one as a hex value, and the last one links to a full address instead of
 * a path.
 */
export const quickActions: LoginQuickAction[] = [
  { title: 'Insights', icon: icon(Newspaper, '#fff'), link: '/public/insights' },
  { title: 'Exchange rates', icon: icon(ArrowsLeftRight, '#fff'), color: 'green', link: '/public/rates' },
  { title: 'Stay safe', icon: icon(ShieldCheck, '#fff'), color: '#0c3a66', link: '/public/security' },
  { title: '聯絡我們', icon: icon(ChatCircleText, '#fff'), link: 'https://www.bank.example/contact' },
];
