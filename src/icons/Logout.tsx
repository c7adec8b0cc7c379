import { createIcon } from './createIcon';

export const Logout = /*#__PURE__*/ createIcon({
  name: 'Logout',
  size: [248, 141],
  kind: 'fixed',
  draw: () => (
    <>
      <ellipse cx="124" cy="128" rx="112" ry="6" fill="#C3DEFA" opacity="0.5" />
      <path d="M84 128V26a6 6 0 0 1 6-6h56a6 6 0 0 1 6 6v102Z" fill="#0B56A8" />
      <path d="M92 128V34a6 6 0 0 1 6-6h40a6 6 0 0 1 6 6v94Z" fill="#C3DEFA" />
      <path d="M92 128V30.500l34 10.200a6 6 0 0 1 4.300 5.800V128Z" fill="#0F7AED" />
      <circle cx="121" cy="84" r="3.500" fill="white" />
      <path
        d="M164 82h44m-15-16 16 16-16 16"
        stroke="#38D200"
        strokeWidth="8"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
