/*
 * Draws two icons from inlined PNG pictures, placed by hand within icons of 49 by 48.
 */
import type { Brush } from '@/icons/createIcon';
import payBills from './pay-bills.png?inline';
import upi from './upi.png?inline';

export const drawPayBills = () => (
  <image href={payBills} x="4" y="2" width="41" height="45" imageRendering="auto" />
);

/**
 * The white parallelogram is the part of the picture that shows; its slanted sides cut off the
 * picture's left and right corners. The mask and its reference must use the same key, 'slant'.
 */
export const drawUpi = ({ id, url }: Brush) => (
  <>
    <mask id={id('slant')}>
      <path d="M13 14h30l-7 20H6z" fill="#fff" />
    </mask>
    <image href={upi} x="4.5" y="14" width="40" height="20" mask={url('slant')} imageRendering="auto" />
  </>
);
