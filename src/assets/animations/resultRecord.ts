import type { Easing, Key, Point } from './lottieParts';
import { animate } from './lottieParts';

export const CENTRE: Point = [562.5, 562.5];
export const LAYER_END = 300;

/** A gentle start and a long, soft landing. */
const SETTLE: Easing = [0.333, 0, 0, 1];

/** From one value to the other between two frames. */
export const settle = <Value extends number | Point>(
  from: number,
  to: number,
  values: readonly [Value, Value],
) =>
  animate<Value>(
    [
      { frame: from, value: values[0] },
      { frame: to, value: values[1] },
    ] satisfies Key<Value>[],
    SETTLE,
  );

/** From nothing to full size. */
export const grow = (from: number, to: number) =>
  animate(
    [
      { frame: from, value: [0, 0, 100] },
      { frame: to, value: [100, 100, 100] },
    ],
    SETTLE,
  );

/** What the animations of a result have in common. */
export const resultRecord = (end: number, layers: readonly object[]) => ({
  v: '5.5.7',
  meta: { g: '', a: '', k: '', d: '', tc: '' },
  fr: 60,
  ip: 1,
  op: end,
  w: 1125,
  h: 1125,
  nm: '3.20.7 copy',
  ddd: 0,
  assets: [],
  markers: [],
  layers,
});
