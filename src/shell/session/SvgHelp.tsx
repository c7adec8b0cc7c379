import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

/** A question mark on the blue disc of the dialogs' pictures. */
export const SvgHelp = /*#__PURE__*/ createIcon({
  name: 'SvgHelp',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_idle_help')}
      <path
        d="M101 106a19.5 19.5 0 1 1 31 16c-7 5-11.5 9-11.5 17"
        stroke="white"
        strokeWidth="11"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <circle cx="120.5" cy="156.5" r="6.8" fill="#92E773" />
    </>
  ),
});
