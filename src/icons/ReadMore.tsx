import { createIcon } from './createIcon';
import { wideGamutStroke } from './wideGamut';

export const ReadMore = /*#__PURE__*/ createIcon({
  name: 'ReadMore',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="m2 11.5 6 3.5 6-3.5" {...line} style={wideGamutStroke('#555555')} />
      <path d="m2 8.5 6 3.5 6-3.5" {...line} style={wideGamutStroke('#555555')} />
      <path d="m8 2 6 3.5L8 9 2 5.5Z" {...line} style={wideGamutStroke('#555555')} />
    </>
  ),
});
