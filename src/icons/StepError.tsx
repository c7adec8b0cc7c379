import { createIcon } from './createIcon';

export const StepError = /*#__PURE__*/ createIcon({
  name: 'StepError',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="12" cy="12" r="12" fill="#FBE5E5" />
      <path
        d="m16.5 7.5-9 9"
        stroke="#D50000"
        strokeWidth="1.8"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path
        d="m16.5 16.5-9-9"
        stroke="#D50000"
        strokeWidth="1.71429"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
