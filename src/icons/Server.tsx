import { createIcon } from './createIcon';

export const Server = /*#__PURE__*/ createIcon({
  name: 'Server',
  size: 16,
  kind: 'line',
  viewBox: '0 0 24 24',
  strokeWidth: 2,
  attributes: { stroke: 'currentColor', strokeLinecap: 'round', strokeLinejoin: 'round' },
  draw: () => (
    <>
      <rect x="2" y="2" width="20" height="8" rx="2" />
      <rect x="2" y="14" width="20" height="8" rx="2" />
      <line x1="6" y1="6" x2="6.01" y2="6" />
      <line x1="6" y1="18" x2="6.01" y2="18" />
    </>
  ),
});
