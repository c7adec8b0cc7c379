import { createIcon } from '@/icons/createIcon';

export const MessageError = /*#__PURE__*/ createIcon({
  name: 'MessageError',
  size: 38,
  kind: 'fixed',
  draw: () => (
    <>
      <path d="M19 10.5v10" stroke="white" strokeWidth="3" strokeLinecap="round" />
      <circle cx="19" cy="27" r="1.9" fill="white" />
    </>
  ),
});
