import { createIcon } from '@/icons/createIcon';

export const MessageSuccess = /*#__PURE__*/ createIcon({
  name: 'MessageSuccess',
  size: 38,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="m10.5 20 5.5 5.5 9-10"
        stroke="white"
        strokeWidth="3"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <circle cx="28.3" cy="11.4" r="1.7" fill="white" />
    </>
  ),
});
