/*
 * Draws a white phone-like panel on the disc frame and lays the two-part brand mark over it.
 */
import { brandMark } from './brandMark';
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { wideGamutPaints } from './pictogramPaints';
import { wideGamutFill } from './wideGamut';

export const LanguageSelector = /*#__PURE__*/ createIcon({
  name: 'LanguageSelector',
  size: [241, 240],
  kind: 'fixed',
  // Both parts of the mark need the same transform to stay aligned. It scales first and moves
  // second, so a point at 10,10 lands at 115.9,119. A fill in style beats the fill attribute,
  // which remains as the fallback.
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_2628_45532', { center: [120.516, 120.288], wideGamut: true })}
      <rect x="96.5" y="80" width="47" height="76" rx="7.09091" {...wideGamutPaints.white} />
      <path
        d={brandMark.sail}
        transform="translate(94.9 98) scale(2.1)"
        fill="#38D200"
        style={wideGamutFill('#38D200')}
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d={brandMark.reflection}
        transform="translate(94.9 98) scale(2.1)"
        fill="#0473EA"
        style={wideGamutFill('#0473EA')}
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
