/*
 * Renders top and bottom bars in several settings, each in a positioned box of its own, followed
 * by a coming-soon panel. One tab list feeds the bars that show tabs, so a change to it alters
 * several samples at once.
 */
import type { CSSProperties, ReactNode } from 'react';
import { BottomBar } from '@/design-system/bottom-bar/BottomBar';
import { ComingSoon } from '@/design-system/coming-soon/ComingSoon';
import { TopBar } from '@/design-system/top-bar/TopBar';
import { CalendarBlank } from '@/icons/CalendarBlank';
import { ChatCircleText } from '@/icons/ChatCircleText';
import { HouseLine } from '@/icons/HouseLine';
import { Info } from '@/icons/Info';

export const title = 'Bars and frames';

const TABS = [
  { title: 'Home', pageTitle: '', icon: <HouseLine width={30} height={30} /> },
  { title: 'Pay', pageTitle: 'Activity & Reports', icon: <CalendarBlank width={30} height={30} /> },
  { title: 'Invest', pageTitle: 'Invest', icon: <Info width={30} height={30} /> },
  { title: 'Services', pageTitle: 'Services', icon: <ChatCircleText width={30} height={30} /> },
];

/** A box that holds fixed bars, since a transformed element is what they are fixed to. */
function Screen({
  height = 72,
  style,
  children,
}: {
  height?: number;
  style?: CSSProperties;
  children: ReactNode;
}) {
  // scale(1) leaves the size as it is, yet counts as a transform; with none the bars would pin to
  // the window and pile up. The spread comes last, so a caller's style can override each value
  // here.
  return (
    <div style={{ position: 'relative', height, margin: '0 -16px 16px', transform: 'scale(1)', ...style }}>
      {children}
    </div>
  );
}

/**
 * The last bar spreads TABS into a new array to add a fifth tab, so the shared list keeps its
 * four.
 */
export function Section() {
  return (
    <>
      <Screen>
        <TopBar greetingMsg="Good morning, Ms Chan" barItems={TABS} showBellDot showChatDot />
      </Screen>
      <Screen style={{ background: 'linear-gradient(#0083f8, #000b46)' }}>
        <TopBar topBarTheme="white" barItems={TABS} defaultActiveIndex={1} showLogout={false} showBellDot />
      </Screen>
      <Screen>
        <TopBar mode="L2" backLabel="Statements" showBell={false} showChat={false} />
      </Screen>
      <Screen height={80}>
        <BottomBar barItems={TABS} />
      </Screen>
      <Screen height={80}>
        <BottomBar
          barItems={[...TABS, { title: 'Clients', icon: <Info width={30} height={30} /> }]}
          defaultActiveIndex={3}
          ariaLabel="Five tabs"
        />
      </Screen>
      <ComingSoon title="Stay Tuned..." description="We got something new Coming Soon!" />
    </>
  );
}
