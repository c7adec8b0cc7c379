import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const QuestionColored = /*#__PURE__*/ createIcon({
  name: 'QuestionColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    const { paints, defs } = shadeDown(
      brush,
      '3005_3307',
      ['#0F7AED', '#38D200'],
      [
        [2.72, 21.28],
        [7, 13.75],
      ],
    );
    const { line } = brush;
    return (
      <>
        <path d="M2.72 12a9.28 9.28 0 1 0 18.56 0a9.28 9.28 0 1 0-18.56 0Z" {...line} stroke={paints[0]} />
        <path d="M9.4 9.6a2.6 2.6 0 1 1 3.9 2.25c-.85.5-1.3 1-1.3 1.75v.15" {...line} stroke={paints[1]} />
        <circle cx="12" cy="16.75" r="1.05" fill="#38D105" />
        {defs}
      </>
    );
  },
});
