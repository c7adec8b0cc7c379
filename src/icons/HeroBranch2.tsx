/*
 * A tall blue building with an arched doorway next to a lower green one.
 */
import { createIcon } from './createIcon';

export const HeroBranch2 = /*#__PURE__*/ createIcon({
  name: 'HeroBranch2',
  size: 64,
  kind: 'fixed',
  // The two window slots run opposite to the outer outline, so the default nonzero fill leaves
  // them open without a fillRule.
  draw: () => (
    <>
      <path
        d="M39.5 27.5c0-.83.67-1.5 1.5-1.5h8a8 8 0 0 1 8 8v21.5c0 .83-.67 1.5-1.5 1.5H41a1.5 1.5 0 0 1-1.5-1.5z"
        fill="#38D200"
      />
      <path
        d="M7 13a7 7 0 0 1 7-7h15a7 7 0 0 1 7 7v42.5c0 .83-.67 1.5-1.5 1.5H26V44.5a4.5 4.5 0 1 0-9 0V57H8.5A1.5 1.5 0 0 1 7 55.5zm19.75 3h-10.5a2.25 2.25 0 0 0 0 4.5h10.5a2.25 2.25 0 0 0 0-4.5m0 10h-10.5a2.25 2.25 0 0 0 0 4.5h10.5a2.25 2.25 0 0 0 0-4.5"
        fill="#0F7AED"
      />
    </>
  ),
});
