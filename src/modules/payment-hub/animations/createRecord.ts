import type { Easing, Point } from '@/assets/animations/lottieParts';

export const EASE: Easing = [0.42, 0, 0.58, 1];

/** An animation of the hub: 100 frames a second, played whole. */
export const createRecord = (
  [w, h]: Point,
  end: number,
  layers: readonly object[],
  assets: readonly object[] = [],
) => ({
  v: '5.7.5',
  fr: 100,
  ip: 0,
  op: end,
  w,
  h,
  nm: 'Comp 1',
  ddd: 0,
  metadata: {},
  assets,
  layers,
  markers: [],
});
