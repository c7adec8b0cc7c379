import { createIcon } from './createIcon';

export const StepSuccess = /*#__PURE__*/ createIcon({
  name: 'StepSuccess',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="12" cy="12" r="12" fill="#92E773" />
      <path
        d="m6.75 12.5 3.5 3.5 7-7.75"
        stroke="#0C3A66"
        strokeWidth="1.8"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
