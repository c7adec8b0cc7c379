/*
 * Lays an exclamation mark over four discs and hands the layers to `resultRecord`. The discs start
 * ten frames apart and each gets a span of 60 frames, so the last is done at 90, together with the
 * mark. The mark comes first in the list because Lottie draws earlier layers on top.
 */
import { ellipse, fill, group, path, polygon, shapeLayer } from './lottieParts';
import { CENTRE, grow, LAYER_END, resultRecord, settle } from './resultRecord';

const white = [1, 1, 1, 1];
const lightBlue = [0.2841, 0.5455, 0.9361, 1];

/**
 * Drawn around x = 562.7, like the dot below it, in the record's own coordinates; hence the layer
 * has `CENTRE` as both position and anchor.
 */
const bar = polygon([
  [551.9, 486.2],
  [573.5, 486.2],
  [573.5, 532.1],
  [570.2, 580.3],
  [555.2, 580.3],
  [551.9, 532.1],
]);

interface Disc {
  name: string;
  radius: number;
  /** Of its colour, in per cent. */
  opacity: number;
  /** The frame in which it begins to grow. */
  start: number;
}

/**
 * Smallest first, so that no disc hides a smaller one. The disc that starts at 0 has full layer
 * opacity from the outset instead of fading in.
 */
const discs: Disc[] = [
  { name: 'First Circ', radius: 128.73, opacity: 100, start: 0 },
  { name: 'Second Circ', radius: 207.57, opacity: 30, start: 10 },
  { name: 'Third Circ', radius: 277.54, opacity: 20, start: 20 },
  { name: 'Fourth Circ', radius: 345.8, opacity: 10, start: 30 },
];

/** A white exclamation mark that rises out of four discs, once, in 2 s. */
export const exclamationAnimation = resultRecord(120, [
  shapeLayer(
    {
      index: 1,
      name: 'Exclamation',
      end: LAYER_END,
      position: CENTRE,
      anchor: CENTRE,
      scale: grow(30, 90),
      opacity: settle(50, 90, [0, 100]),
    },
    [group('Group 1', [path(bar), path(ellipse([562.7, 611.9], 13.25, 13)), fill(white)])],
  ),
  ...discs.map(({ name, radius, opacity, start }, index) =>
    shapeLayer(
      {
        index: index + 2,
        name,
        end: LAYER_END,
        position: CENTRE,
        scale: grow(start, start + 60),
        opacity: start ? settle(start, start + 60, [0, 100]) : 100,
      },
      [group('Group 1', [path(ellipse([0, 0], radius)), fill(lightBlue, opacity)])],
    ),
  ),
]);
