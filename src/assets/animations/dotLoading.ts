/*
 * Builds a record in which each of three dots has a composition of its own for shape and colour,
 * while the layers at the top level move those compositions about. Colours, places and the third
 * dot's outline are lists read against the one time table in `FRAMES`, so a list needs one value
 * for each entry there. The lists end on the value they began with, which lets the pass repeat.
 */
import {
  animate,
  compositionLayer,
  type Easing,
  ellipse,
  fill,
  group,
  type Key,
  LINEAR,
  type Point,
  path,
  shapeLayer,
} from './lottieParts';

/**
 * The last two keys hold equal values; the record ends at frame 226, between them, so the picture
 * is at rest when it starts again.
 */
const FRAMES = [0, 25, 50, 75, 100, 125, 150, 175, 225, 227];
const END = 227;
const SOFT_LANDING: Easing = [0.33, 1, 0.68, 1];

/** One value for each of the frames. */
function atFrames<Value>(values: readonly Value[]): Key<Value>[] {
  // The step from frame 225 to 227 is linear, the others slow down towards their key. The last
  // key's easing goes unused, as `animate` writes none there.
  return values.map((value, index) => ({
    frame: FRAMES[index] ?? END,
    value,
    easing: index === FRAMES.length - 2 ? LINEAR : SOFT_LANDING,
  }));
}

/**
 * Lottie counts colour parts from 0 to 1, so 122 becomes about 0.478; the fourth part is full
 * opacity.
 */
const toColour = (red: number, green: number, blue: number) => [red / 255, green / 255, blue / 255, 1];
const blue = toColour(15, 122, 237);
const green = toColour(55, 210, 0);
const deep = toColour(4, 115, 234);

const RADIUS = 3.89;
/**
 * Centre and radius are equal, so the dot touches the left and upper edges of its composition
 * instead of being cut off there.
 */
const CENTRE: Point = [RADIUS, RADIUS];
const dot = ellipse(CENTRE, RADIUS);
/** What the third dot grows into while the row dissolves. */
const OVAL_CENTRE: Point = [7.22, 7.5];
/**
 * The centre serves as both radii, 7.22 and 7.5, for the same reason as with the dot. Both
 * outlines come from `ellipse` and have four vertices, so one can change into the other.
 */
const oval = ellipse(OVAL_CENTRE, ...OVAL_CENTRE);

/**
 * The oval stands at frames 0, 225 and 227, the dot from 25 to 175; between 175 and 225 one grows
 * into the other.
 */
const whenOval = <Value>(ovalValue: Value, dotValue: Value) =>
  atFrames(FRAMES.map((frame) => (frame === 0 || frame >= 225 ? ovalValue : dotValue)));

/**
 * Position and anchor are equal at every key, so they cancel out and the outline keeps its own
 * coordinates.
 */
const drawDot = (index: number, colours: readonly number[][], isOvalAtRest = false) =>
  shapeLayer({ index, name: 'Ellipse 4', end: END }, [
    group(
      'Ellipse 4',
      [path(isOvalAtRest ? animate(whenOval(oval, dot)) : dot), fill(animate(atFrames(colours)))],
      isOvalAtRest
        ? { position: animate(whenOval(OVAL_CENTRE, CENTRE)), anchor: animate(whenOval(OVAL_CENTRE, CENTRE)) }
        : { position: CENTRE, anchor: CENTRE },
    ),
  ]);

/** The places of the row, and above each the top of a hop. */
const left: Point = [15.25, 14.39];
const middle: Point = [30.25, 14.39];
const right: Point = [45.25, 14.39];
/**
 * A hop rises 14.39 - 3.89 = 10.5 units. The left dot is up at frame 50, the middle one at 100 and
 * the right one at 150.
 */
const above = ([x]: Point): Point => [x, 3.89];
/**
 * Where the third dot rests as an oval; its layer's anchor changes to [9.75, 7.5] at the same
 * keys.
 */
const apart: Point = [48.25, 13.5];

const ANCHOR: Point = [5.25, 3.89];
const NAME = 'Velmark/Big/->';
const matte = { index: 2, name: `${NAME} mask`, end: END };
/**
 * The mask has four keys of its own. Its centre is half its size at each, so the upper left corner
 * stays at the origin while it shrinks.
 */
const matteFrames = [50, 70, 175, 180];
const overMatteFrames = (values: readonly Point[]) =>
  animate(values.map((value, index) => ({ frame: matteFrames[index] ?? END, value })));

/** Three dots that hop in turn, 2.26 s a pass, without a visible seam. */
export const dotLoadingAnimation = () => ({
  v: '5.7.5',
  fr: 100,
  ip: 0,
  op: 226,
  w: 60,
  h: 30,
  nm: 'Comp 1',
  ddd: 0,
  markers: [],
  assets: [
    {
      id: '0',
      layers: [drawDot(1, [blue, green, blue, blue, blue, deep, green, green, blue, blue])],
    },
    {
      id: '1',
      layers: [
        {
          ...shapeLayer(matte, [
            {
              ty: 'rc',
              s: overMatteFrames([
                [60, 30],
                [11.87, 11.49],
                [60, 30],
                [10.17, 10.67],
              ]),
              p: overMatteFrames([
                [30, 15],
                [5.94, 5.75],
                [30, 15],
                [5.08, 5.33],
              ]),
              r: { a: 0, k: 0 },
            },
            fill([0, 0, 0, 1]),
          ]),
          td: 1,
        },
        {
          ...compositionLayer({
            index: 3,
            name: NAME,
            end: END,
            asset: '0',
            size: [11, 8],
            anchor: [5.5, 4],
            position: [5.5, 4],
          }),
          tt: 1,
        },
      ],
    },
    {
      id: '2',
      layers: [drawDot(4, [blue, green, blue, blue, green, blue, blue, green, blue, blue])],
    },
    {
      id: '3',
      layers: [drawDot(5, [blue, green, green, blue, blue, deep, deep, green, blue, blue], true)],
    },
  ],
  layers: [
    compositionLayer({
      index: 3,
      name: NAME,
      end: END,
      asset: '1',
      size: [11, 8],
      anchor: ANCHOR,
      position: animate(
        atFrames([middle, right, right, right, right, right, above(right), right, middle, middle]),
      ),
    }),
    compositionLayer({
      index: 6,
      name: NAME,
      end: END,
      asset: '2',
      size: [60, 30],
      anchor: ANCHOR,
      position: animate(
        atFrames([left, middle, middle, middle, above(middle), middle, middle, middle, left, left]),
      ),
    }),
    compositionLayer({
      index: 7,
      name: NAME,
      end: END,
      asset: '3',
      size: [60, 30],
      anchor: animate(whenOval<Point>([9.75, 7.5], ANCHOR)),
      position: animate(atFrames([apart, left, above(left), left, left, left, left, left, apart, apart])),
    }),
  ],
});

/** Client management knows the same dots by this name. */
export { dotLoadingAnimation as threeDotLoaderAnimation };
