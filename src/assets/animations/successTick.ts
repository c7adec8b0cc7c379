/*
 * Builds the record of an animated tick on a disc, with waves turning behind it and particles
 * flying outwards. Small helpers make the outlines and fades, two tables hold what differs between
 * the waves and between the particles, and the final call turns each row into a shape layer timed
 * by settle and grow. Turns end at 0 degrees and scales at 100, so the outlines are written as
 * they look at rest. Layers earlier in the list are drawn above later ones, which keeps the tick
 * in front.
 */
import {
  animate,
  type Easing,
  ellipse,
  fill,
  group,
  type PathData,
  type Point,
  path,
  polygon,
  reversed,
  shapeLayer,
} from './lottieParts';
import { CENTRE, grow, LAYER_END, resultRecord, settle } from './resultRecord';

/**
 * Channels run from 0 to 1, so this is 56, 210, 0 on a scale to 255; the last number is alpha.
 */
const green = [0.2196, 0.8235, 0, 1];
const blue = [0.0157, 0.451, 0.9176, 1];

const DISC_CENTRE: Point = [562.25, 562.25];
/**
 * Serves as both position and anchor, so the tick, drawn in canvas coordinates, turns about this
 * point without being shifted.
 */
const TICK_PIVOT: Point = [563.5, 568];
/**
 * The middle of the tick's bounds: (449 + 677.39) / 2 is about 563.2 and (649.14 + 486) / 2 is
 * 567.57.
 */
const WAVE_PIVOT: Point = [563.2, 567.57];
const ORIGIN: Point = [0, 0];

type Fade = readonly [frame: number, opacity: number][];

/** Opacity over time; each stretch has its own curve. */
const fade = (keys: Fade, curves: readonly Easing[]) =>
  animate(keys.map(([frame, value], index) => ({ frame, value, easing: curves[index] ?? curves.at(-1) })));

/**
 * A wave's four keys have three stretches between them, one for each curve. The last key falls
 * back to the third curve in fade.
 */
const WAVE_FADE: Easing[] = [
  [0.35, 0, 0.017, 0.881],
  [0.323, 0, 0.656, 1],
  [0.333, 0, 0.833, 1],
];
/**
 * Five keys use these four curves one by one, and the fifth key repeats the last. The dots have
 * four keys, so only the first three curves shape a stretch for them.
 */
const PARTICLE_FADE: Easing[] = [
  [0.453, 0, 0.142, 1],
  [0.26, 0, 0.587, 1],
  [0.333, 0, 0.833, 1],
  [0.167, 0, 0.833, 1],
];

interface Wave {
  name: string;
  /**
   * In canvas coordinates, because the layer's position and anchor are the same point.
   */
  centre: Point;
  size: Point;
  /** How far the outline leans to one side. */
  lean: Point;
  /**
   * Degrees at frame 0; the wave has turned to 0 by frame 130.
   */
  turn: number;
  opacity: Fade;
  pivot: Point;
}

const sideFade: Fade = [
  [0, 0],
  [121, 20],
  [130, 10],
  [160, 0],
];
/**
 * Steps from 20 to 30 within one frame, 120 to 121, before it fades out.
 */
const verticalFade: Fade = [
  [0, 0],
  [120, 20],
  [121, 30],
  [160, 0],
];

/**
 * These four take layer indexes 12 to 15 and the particles start at 16, so another wave needs a
 * higher offset there to keep the indexes distinct.
 */
const waves: Wave[] = [
  {
    name: 'Wave Right',
    centre: [764, 560],
    size: [252, 391],
    lean: [20, 60],
    turn: -360,
    opacity: sideFade,
    pivot: WAVE_PIVOT,
  },
  {
    name: 'Wave Left',
    centre: [362, 572],
    size: [252, 351],
    lean: [-30, -50],
    turn: -180,
    opacity: sideFade,
    pivot: WAVE_PIVOT,
  },
  {
    name: 'Wave Bottom',
    centre: [580, 742],
    size: [424, 312],
    lean: [60, 20],
    turn: -260,
    opacity: verticalFade,
    pivot: CENTRE,
  },
  {
    name: 'Wave Top',
    centre: [545, 372],
    size: [360, 403],
    lean: [-60, -20],
    turn: -260,
    opacity: verticalFade,
    pivot: WAVE_PIVOT,
  },
];

/** A round outline whose tips are moved along its sides. */
function blob(centre: Point, [width, height]: Point, [leanX, leanY]: Point): PathData {
  const round = ellipse(centre, width / 2, height / 2);
  // Matched to the ellipse's points by position in the list. Opposite tips move by opposite
  // amounts, so the middle stays put: a lean of [20, 60] moves the first tip 20 right, the second
  // 60 down, the third 20 left and the fourth 60 up.
  const moves: Point[] = [
    [leanX, 0],
    [0, leanY],
    [-leanX, 0],
    [0, -leanY],
  ];
  // The curve handles are kept, as Lottie stores them relative to their own point and they follow
  // it.
  return {
    ...round,
    v: round.v.map(([x, y], tip) => [x + (moves[tip]?.[0] ?? 0), y + (moves[tip]?.[1] ?? 0)]),
  };
}

/**
 * The inner circle runs the other way round, so that filling both together leaves a hole.
 */
const ring = (inner: number, outer: number) => [ellipse(ORIGIN, outer), reversed(ellipse(ORIGIN, inner))];

const [TIP, TIP_WIDTH, CORE] = [19.1, 1.6, 4.2];
/**
 * Each arm narrows from 4.2 either side of its axis at the core to 1.6 at the tip, 19.1 from the
 * centre.
 */
const plus = polygon([
  [-TIP_WIDTH, -TIP],
  [TIP_WIDTH, -TIP],
  [CORE, -CORE],
  [TIP, -TIP_WIDTH],
  [TIP, TIP_WIDTH],
  [CORE, CORE],
  [TIP_WIDTH, TIP],
  [-TIP_WIDTH, TIP],
  [-CORE, CORE],
  [-TIP, TIP_WIDTH],
  [-TIP, -TIP_WIDTH],
  [-CORE, -CORE],
]);

/** Four points with sides that curve towards the centre. */
function star(radiusX: number, radiusY = radiusX): PathData {
  // Both handles of a tip point at the centre, over 0.7 of the radius: 19.6 for a radius of 28.
  // That bends the sides inwards.
  const inwards: Point[] = [
    [0, radiusY * 0.7],
    [-radiusX * 0.7, 0],
    [0, -radiusY * 0.7],
    [radiusX * 0.7, 0],
  ];
  return { v: ellipse(ORIGIN, radiusX, radiusY).v, i: inwards, o: inwards, c: true };
}

interface Particle {
  name: string;
  outlines: PathData[];
  colour: number[];
  from: Point;
  to: Point;
  /** First and last frame of its flight. */
  flight: Point;
  /** Degrees that it turns, and the frame in which it has. */
  turn?: Point;
  opacity: Fade;
}

/**
 * Scale is 0 until the flight starts and hides the particle even where its first opacity is 100.
 * Every particle is full size at frame 100, so a flight has to start before that.
 */
const particles: Particle[] = [
  {
    name: 'Top Dot',
    outlines: [ellipse(ORIGIN, 18.75)],
    colour: blue,
    from: [267.17, 302.19],
    to: [195, 224.88],
    flight: [80, 140],
    opacity: [
      [90, 100],
      [121, 100],
      [140, 30],
      [170, 0],
    ],
  },
  {
    name: 'Bottom Dot',
    outlines: [ellipse(ORIGIN, 18.75)],
    colour: blue,
    from: [792.64, 849.87],
    to: [854.5, 932.5],
    flight: [80, 140],
    opacity: [
      [90, 100],
      [121, 100],
      [140, 50],
      [170, 0],
    ],
  },
  {
    name: 'Bottom Ring',
    outlines: ring(11.25, 22.5),
    colour: green,
    from: [669.49, 889.18],
    to: [705.75, 987.25],
    flight: [60, 140],
    opacity: [
      [90, 30],
      [121, 80],
      [140, 30],
      [150, 30],
      [180, 0],
    ],
  },
  {
    name: 'Top Ring',
    outlines: ring(18.75, 30),
    colour: green,
    from: [457.22, 289.39],
    to: [416.75, 135.13],
    flight: [60, 140],
    opacity: [
      [90, 50],
      [121, 70],
      [140, 50],
      [150, 50],
      [180, 0],
    ],
  },
  {
    name: 'Top Plus',
    outlines: [plus],
    colour: blue,
    from: [602.63, 299.75],
    to: [626.63, 150],
    flight: [70, 140],
    turn: [-180, 160],
    opacity: [
      [90, 30],
      [121, 100],
      [140, 30],
      [160, 30],
      [190, 0],
    ],
  },
  {
    name: 'Bottom Left Plus',
    outlines: [plus],
    colour: green,
    from: [343.49, 707.19],
    to: [156.63, 826],
    flight: [90, 140],
    turn: [-360, 150],
    opacity: [
      [90, 30],
      [121, 80],
      [140, 30],
      [150, 30],
      [180, 0],
    ],
  },
  {
    name: 'Bottom Right Plus',
    outlines: [plus],
    colour: green,
    from: [784.16, 702.35],
    to: [970.75, 779.5],
    flight: [60, 140],
    turn: [-360, 160],
    opacity: [
      [90, 50],
      [121, 80],
      [140, 50],
      [160, 50],
      [190, 0],
    ],
  },
  {
    name: 'Bottom Star',
    outlines: [star(28)],
    colour: blue,
    from: [482.26, 679.2],
    to: [336.5, 888.5],
    flight: [70, 140],
    turn: [360, 150],
    opacity: [
      [90, 0],
      [121, 100],
      [140, 100],
      [180, 100],
      [209, 0],
    ],
  },
  {
    name: 'Top Star',
    outlines: [star(37, 38)],
    colour: green,
    from: [615.09, 479.43],
    to: [813.75, 263.77],
    flight: [70, 130],
    turn: [-180, 160],
    opacity: [
      [70, 0],
      [121, 80],
      [140, 100],
      [180, 100],
      [210, 0],
    ],
  },
];

/**
 * The trim comes after the group because it acts on the shapes before it. Its end goes from 0 to
 * 100 percent over frames 20 to 80, drawing the stroke from its left tip, while the turn is
 * already over at frame 50.
 */
const tick = shapeLayer(
  {
    index: 9,
    name: 'Tick',
    end: LAYER_END,
    position: TICK_PIVOT,
    anchor: TICK_PIVOT,
    rotation: settle(10, 50, [360, 0]),
  },
  [
    group('Group 1', [
      path(
        polygon(
          [
            [449, 587.26],
            [505.63, 649.14],
            [677.39, 486],
          ],
          false,
        ),
      ),
      { ty: 'st', c: { a: 0, k: green }, o: { a: 0, k: 100 }, w: { a: 0, k: 40 }, lc: 2, lj: 1, ml: 4 },
    ]),
    { ty: 'tm', s: { a: 0, k: 0 }, e: settle(20, 80, [0, 100]), o: { a: 0, k: 0 }, m: 1 },
  ],
);

/** A green tick drawn onto a blue disc, with a burst of particles. From frame 210 on the picture stands still. */
export const successTickAnimation = resultRecord(263, [
  tick,
  shapeLayer(
    {
      index: 10,
      name: 'Circle Border',
      end: LAYER_END,
      position: DISC_CENTRE,
      scale: grow(10, 60),
      opacity: 30,
    },
    [group('Group 1', [...ring(240, 262.5).map(path), fill(green)])],
  ),
  shapeLayer({ index: 11, name: 'Main Circle', end: LAYER_END, position: DISC_CENTRE, scale: grow(0, 60) }, [
    group('Group 1', [path(ellipse(ORIGIN, 262.5)), fill(blue)]),
  ]),
  ...waves.map(({ name, centre, size, lean, turn, opacity, pivot }, index) =>
    shapeLayer(
      {
        index: index + 12,
        name,
        end: LAYER_END,
        position: pivot,
        anchor: pivot,
        scale: grow(10, 80),
        rotation: settle(0, 130, [turn, 0]),
        opacity: fade(opacity, WAVE_FADE),
      },
      [group('Group 1', [path(blob(centre, size, lean)), fill(blue)])],
    ),
  ),
  ...particles.map(({ name, outlines, colour, from, to, flight: [start, end], turn, opacity }, index) =>
    shapeLayer(
      {
        index: index + 16,
        name,
        end: LAYER_END,
        position: settle(start, end, [from, to]),
        scale: grow(start, 100),
        rotation: turn ? settle(start, turn[1], [turn[0], 0]) : 0,
        opacity: fade(opacity, PARTICLE_FADE),
      },
      [group('Group 1', [...outlines.map(path), fill(colour)])],
    ),
  ),
]);
