import { createIcon } from './createIcon';

export const TrashSimple = /*#__PURE__*/ createIcon({
  name: 'TrashSimple',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2.5 4h11" {...line} />
      <path d="M6.5 6.75v4" {...line} />
      <path d="M9.5 6.75v4" {...line} />
      <path d="M6 1.75h4" {...line} />
      <path d="M12.5 4v9a.5.5 0 0 1-.5.5H4a.5.5 0 0 1-.5-.5V4" {...line} />
    </>
  ),
});
