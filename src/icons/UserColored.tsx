import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const UserColored = /*#__PURE__*/ createIcon({
  name: 'UserColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    const { paints, defs } = shadeDown(brush, '6054_102383', ['#0F7AED', '#38D200'], [[3.25, 12.25]]);
    const { line } = brush;
    return (
      <>
        <path d="M7.5 7.75a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0Z" {...line} stroke={paints[0]} />
        <path d="M3.75 20.25c1.3-3.2 4.3-5 8.25-5s6.95 1.8 8.25 5" {...line} stroke="#34C919" />
        {defs}
      </>
    );
  },
});
