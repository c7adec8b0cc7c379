/*
 * Draws a speech bubble with its tail at the lower left and a short vertical tick near its right
 * side.
 */
import { createIcon } from './createIcon';
import { wideGamutStroke } from './wideGamut';

/**
 * The pure annotation lets a bundler drop this call when the export is unused.
 */
export const ContactRM = /*#__PURE__*/ createIcon({
  name: 'ContactRM',
  size: 16,
  kind: 'line',
  // The style comes after the stroke spread, so it replaces a style carried in there.
  draw: ({ stroke }) => (
    <>
      <path
        d="M4.67 2.5h6a4 4 0 0 1 4 4v2a4 4 0 0 1-4 4H7.2L4 15.08V12.5a3.33 3.33 0 0 1-3.33-3.33V6.5a4 4 0 0 1 4-4Z"
        {...stroke}
        style={wideGamutStroke('#555555')}
      />
      <line
        x1="11.25"
        y1="6.25"
        x2="11.25"
        y2="8.75"
        {...stroke}
        strokeLinecap="round"
        style={wideGamutStroke('#555555')}
      />
    </>
  ),
});
