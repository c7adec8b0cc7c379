/*
 * A blue head shape wearing a green headset with a microphone.
 */
import { createIcon } from './createIcon';

export const HeroContactcentre = /*#__PURE__*/ createIcon({
  name: 'HeroContactcentre',
  size: 64,
  kind: 'fixed',
  // The band ends at x 9 and 55, the centre lines of the two ear cups, and the boom stops at (41,
  // 53), just inside the microphone disc, so the parts join without gaps.
  draw: () => (
    <>
      <path
        d="M15.5 31.5a16.5 16.5 0 1 1 33 0V43a3.5 3.5 0 0 1-3.5 3.5h-1.37c-.63 0-1.13-.5-1.13-1.12V34.1a5 5 0 0 0-.47-2.12l-1.82-3.9a2 2 0 0 0-3.23-.57L35.5 29a12 12 0 0 1-5.93 3.24l-5.7 1.24a3 3 0 0 0-2.36 2.93v8.95c0 .63-.5 1.13-1.12 1.13H19a3.5 3.5 0 0 1-3.5-3.5z"
        fill="#0F7AED"
      />
      <rect x="5.5" y="29" width="7" height="14" rx="3.5" fill="#38D200" />
      <rect x="51.5" y="29" width="7" height="14" rx="3.5" fill="#38D200" />
      <circle cx="37.5" cy="53" r="4" fill="#38D200" />
      <path d="M9 30.5a23 23 0 0 1 46 0" stroke="#38D200" strokeWidth="3" />
      <path d="M55 42v3a8 8 0 0 1-8 8h-6" stroke="#38D200" strokeWidth="2" />
    </>
  ),
});
