/*
 * Renders the card components one below another in a single column, with fixed texts and icons and
 * no state. One tile list serves the navigation cards: cut to four for the first, and whole for
 * one card per last-row alignment, so that the alignments can be compared on the same tiles. The
 * other samples vary optional props, such as a missing title, an overlong one or a wider border.
 */
import { BorderedCard } from '@/design-system/cards/BorderedCard';
import { GradientCard } from '@/design-system/cards/GradientCard';
import { NavigationActionCard } from '@/design-system/cards/NavigationActionCard';
import { ServicesSettingsCard } from '@/design-system/cards/ServicesSettingsCard';
import { SimpleCard } from '@/design-system/cards/SimpleCard';
import { SubNavigationActionCard } from '@/design-system/cards/SubNavigationActionCard';
import { LastRowAlignment } from '@/design-system/cards/tileRows';
import { WelcomeCard } from '@/design-system/cards/WelcomeCard';
import { HeroExpert } from '@/icons/HeroExpert';
import { HeroGrowth3 } from '@/icons/HeroGrowth3';
import { HeroTrading } from '@/icons/HeroTrading';
import { Info } from '@/icons/Info';
import { Planets } from '@/icons/Planets';
import { Remit } from '@/icons/Remit';

export const title = 'Cards';

/**
 * The picture is inlined as a data URL and needs no request. Encoding turns the # of the fill
 * colour into %23; left bare, it would start the URL's fragment and cut the image off.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 90"><circle cx="80" cy="50" r="38" fill="#c3defa"/></svg>',
)}`;

/**
 * Five does not divide by two, three or four, so rows of those sizes end short and the alignment
 * has something to act on.
 */
const TILES = [
  { title: 'Structured products', icon: <HeroGrowth3 /> },
  { title: 'Funds', icon: <HeroTrading /> },
  { title: 'Advice', icon: <HeroExpert /> },
  { title: 'Shares', icon: <HeroTrading /> },
  { title: 'Foreign exchange', icon: <HeroGrowth3 /> },
];

/**
 * The alignments are read from LastRowAlignment at run time, so a value added there gets its own
 * card here without an edit.
 */
export function Section() {
  // The zero minimum lets the column shrink below the natural width of its content; with plain
  // 1fr, a long title that does not wrap could push it wider than the page.
  return (
    <div style={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 20, maxWidth: 800 }}>
      <NavigationActionCard actions={TILES.slice(0, 4)} />
      {Object.values(LastRowAlignment).map((alignment) => (
        <NavigationActionCard key={alignment} actions={TILES} lastRowAlignment={alignment} />
      ))}
      <SubNavigationActionCard
        actions={[
          { title: 'Transfer', icon: <Remit /> },
          { title: 'Abroad', icon: <Remit />, isNew: true },
          { title: 'Payees' },
        ]}
      />
      <SimpleCard
        title="Orders close at 17:00"
        icon={<Info />}
        content="Orders that come later are placed on the next trading day."
      />
      <SimpleCard content="A note without a title" />
      <ServicesSettingsCard
        title="Good morning, Ms Chan"
        subTitle="Last log-in: 3 March, 09:12"
        subTitleBoldPrefix="Last log-in:"
        content="Singapore"
        imageUrl={PICTURE}
      />
      <ServicesSettingsCard
        title="A name so long that it has to end in three dots before the edge of the card"
        customArea={<button type="button">See all log-ins</button>}
      />
      <GradientCard>
        <p style={{ padding: 16 }}>A gradient border</p>
      </GradientCard>
      <GradientCard borderWidth="3px" borderRadius="2rem">
        <p style={{ padding: 16 }}>A wider one</p>
      </GradientCard>
      <BorderedCard>
        <p style={{ padding: 16 }}>A flat border</p>
      </BorderedCard>
      <div style={{ background: 'linear-gradient(#1a81f0, #020b43)' }}>
        <WelcomeCard
          icon={<Planets width={200} height={200} />}
          title="Your wealth"
          subtitle="Wherever you are, all in one place"
        />
      </div>
    </div>
  );
}
