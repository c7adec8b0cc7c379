import { createIcon } from './createIcon';

/** The ornament at the end of the bottom bar's line. */
export const MenuLineCurve = /*#__PURE__*/ createIcon({
  name: 'MenuLineCurve',
  size: [93, 34],
  viewBox: '0 0 93 33',
  kind: 'fixed',
  draw: () => (
    <>
      <path d="M0 32C34 32 52 1 93 1v31Z" fill="white" />
      <path d="M0 32C34 32 52 1 93 1" stroke="#E0E0E0" strokeWidth="1.5" />
      <path d="M0 32h93v1H0Z" fill="white" />
    </>
  ),
});
