/*
 * Draws a grey card partly covered by a frosted-glass one. An HTML div inside the foreignObject
 * blurs what was painted before it, so it has to follow the grey card, and the translucent glass
 * card goes on top.
 */
import { createIcon } from './createIcon';
import { frostedGlassFilter } from './frostedGlassFilter';

/**
 * Used for both the painted card and the clip path, so the blur keeps to the card's outline.
 */
const CARD = { x: 44, y: 31, width: 57, height: 78, rx: 14.4 };

export const ListEmpty = /*#__PURE__*/ createIcon({
  name: 'ListEmpty',
  size: [120, 124],
  kind: 'fixed',
  // The clip's translate(-5 8) cancels the foreignObject's offset of 5,-8: the card at 44,31 sits
  // at 39,39 inside the div.
  draw: ({ id, url }) => (
    <>
      <rect x="19" y="11" width="56" height="76" rx="9" fill="#CCCBCB" />
      <rect x="28" y="34" width="32" height="5" rx="2.5" fill="#DFDFDF" />
      <rect x="28" y="20" width="37" height="5" rx="2.5" fill="#DFDFDF" />
      <foreignObject x="5" y="-8" width="135" height="156">
        <div
          style={{
            backdropFilter: 'blur(19.5px)',
            clipPath: url('bgblur_0_16529_75285_clip_path'),
            height: '100%',
            width: '100%',
          }}
        />
      </foreignObject>
      <g filter={url('filter0_dii_16529_75285')}>
        <rect {...CARD} fill="white" fillOpacity="0.1" shapeRendering="crispEdges" />
        <rect x="53" y="40" width="37" height="5" rx="2.5" fill="white" />
        <rect x="53" y="54" width="32" height="5" rx="2.5" fill="white" />
      </g>
      <defs>
        {frostedGlassFilter(id('filter0_dii_16529_75285'))}
        <clipPath id={id('bgblur_0_16529_75285_clip_path')} transform="translate(-5 8)">
          <rect {...CARD} />
        </clipPath>
      </defs>
    </>
  ),
});
