import { createIcon } from './createIcon';

export const XSolid = /*#__PURE__*/ createIcon({
  name: 'XSolid',
  size: 16,
  kind: 'solid',
  draw: ({ color }) => (
    <path
      d="M1.5 8a6.5 6.5 0 1 1 13 0a6.5 6.5 0 1 1-13 0ZM10.62 9.77L8.85 8L10.62 6.23A.6.6 0 0 0 9.77 5.38L8 7.15L6.23 5.38A.6.6 0 0 0 5.38 6.23L7.15 8L5.38 9.77A.6.6 0 0 0 6.23 10.62L8 8.85L9.77 10.62A.6.6 0 0 0 10.62 9.77Z"
      fill={color}
    />
  ),
});
