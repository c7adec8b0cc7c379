/*
 * Builds small pictograms from two path strings each, a blue body and a green detail, through the
 * shared helper drawPair. The canvas is 24 units square unless a size is given, and the paths are
 * written for that canvas.
 */
import { createIcon } from '@/icons/createIcon';

const BLUE = '#0F7AED';
const GREEN = '#38D200';

/** A blue body with a green detail, like the pictograms of the icon set. */
const drawPair = (name: string, body: string, detail: string, size: number | [number, number] = 24) =>
  createIcon({
    name,
    size,
    kind: 'fixed',
    // Both paths are only stroked, so a shape shows as an outline. The detail is painted second
    // and lies on top where the two meet.
    draw: () => (
      <g strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <path d={body} stroke={BLUE} />
        <path d={detail} stroke={GREEN} />
      </g>
    ),
  });

export const LatestMarketInsightsDrawing = drawPair(
  'LatestMarketInsights',
  'M3 4v16h18',
  'm7 15 4-5 3 3 6-7',
);

/**
 * The left page is closed along the fold at x = 12, while the right one stays open on that side
 * and starts at 15, which leaves a gap between them.
 */
export const OnlineGuideDrawing = drawPair(
  'OnlineGuide',
  'M12 6.5C10 4.8 6.5 4.5 3 5v13c3.5-.5 7-.2 9 1.5z',
  'M15 5.3c1.8-.5 4-.6 6-.3v13c-2-.3-4.2-.2-6 .3',
);

export const TermOfUseDrawing = drawPair(
  'TermOfUse',
  'M7 3h7l5 5v11a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z',
  'M9 12h6M9 16h4',
);

export const SecurityTipsDrawing = drawPair(
  'SecurityTips',
  'M6.5 10h11a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2h-11a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2z',
  'M8 7a4 4 0 0 1 8 0M12 14.5v2',
);

export const FightingFraudDrawing = drawPair(
  'FightingFraud',
  'm12 3 8 3v6c0 4.5-3.2 7.7-8 9-4.8-1.3-8-4.5-8-9V6z',
  'm8.5 12 2.5 2.5 4.5-5',
);

export const ContactUsDrawing = drawPair(
  'ContactUs',
  'M5 4h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-7l-5 4v-4H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2z',
  'M8 8.5h8M8 12.5h5',
);

/**
 * The last piece is only 0.1 long; its round caps make it the dot above the stem.
 */
export const DisclosureDrawing = drawPair(
  'Disclosure',
  'M12 3a9 9 0 1 1 0 18 9 9 0 0 1 0-18z',
  'M12 11.5v5M12 7.7v.1',
);

export const HouseLineDrawing = drawPair('HouseLine', 'M5 20v-9.5L12 4l7 6.5V20zM3 20h18', 'M10 17v-3h4v3');

/**
 * The bookmark is narrower than the other drawings, so it brings its own canvas of 17 by 23.
 */
export const UsefulLinksDrawing = drawPair(
  'UsefulLinks',
  'M4 2.5h9a1.5 1.5 0 0 1 1.5 1.5v16.5l-6-4-6 4V4A1.5 1.5 0 0 1 4 2.5z',
  'M6.5 8h4',
  [17, 23],
);
