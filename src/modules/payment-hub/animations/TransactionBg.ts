/*
 * Builds the record of one ellipse whose gradient changes colour and direction over 600 frames.
 */
import {
  animate,
  ellipse,
  gradientFill,
  group,
  type Point,
  path,
  shapeLayer,
} from '@/assets/animations/lottieParts';
import { createRecord, EASE } from './createRecord';

const END = 600;
const DEEP_BLUE = [0.02, 0.36, 0.85];
const [GREEN, BLUE, LILAC] = [
  [0.8, 0.96, 0.82],
  [0.78, 0.9, 1],
  [0.89, 0.84, 1],
];
const BELOW: Point = [0, 294];
const BELOW_RIGHT: Point = [190, 230];

/**
 * Sets the values a third of `END` apart: four land on frames 0, 200, 400 and 600, three on 0, 200
 * and 400.
 */
const inThirds = <Value>(values: readonly Value[]) =>
  values.map((value, step) => ({ frame: (step * END) / 3, value }));

/**
 * The tints begin and end with `GREEN`, and the end point returns to `BELOW`, so a repeat starts
 * without a jump.
 */
const glow = gradientFill({
  from: [0, -294],
  to: animate(inThirds([BELOW, BELOW_RIGHT, BELOW]), EASE),
  stops: animate(
    inThirds([GREEN, BLUE, LILAC, GREEN].map((tint) => [0, ...DEEP_BLUE, 1, ...tint, 0, 0.58, 1, 1])),
    EASE,
  ),
});

/** The glow behind a receipt, from deep blue to a tint that changes. Whoever shows it blurs it. */
export const TransactionBg = createRecord([393, 792], END, [
  shapeLayer({ index: 1, name: 'Glow', end: END + 1, position: [196.5, 380] }, [
    group('Ellipse', [path(ellipse([0, 0], 196.5, 294.5)), glow]),
  ]),
]);
