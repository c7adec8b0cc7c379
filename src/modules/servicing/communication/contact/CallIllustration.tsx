import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

/** A ringing handset. */
export const CallIllustration = /*#__PURE__*/ createIcon({
  name: 'CallIllustration',
  size: 240,
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'call_disc')}
      <g strokeWidth="7" strokeLinecap="round" strokeLinejoin="round">
        <path d="M89 93h14l6 16-8 7a44 44 0 0 0 23 23l7-8 16 6v14c-32 3-61-26-58-58Z" stroke="white" />
        <path d="M125 102a15 15 0 0 1 13 13M127 87a29 29 0 0 1 26 26" stroke="#92E773" />
      </g>
    </>
  ),
});
