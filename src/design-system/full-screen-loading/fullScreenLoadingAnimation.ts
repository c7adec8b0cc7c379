/**
 * Builds a three-second Lottie animation, 180 frames at 60 per second, from four masked layers of
 * solid colour. Shapes are planned in canvas coordinates and turned into outlines by
 * `createCapsule`, which converts them to the solid's coordinates. Lines animate the outline
 * itself, while dots keep a fixed outline and animate the layer's rotation and scale.
 * `createLayer` gives both the same fade, and the record is built anew on each call.
 */
type Point = readonly [x: number, y: number];

/**
 * The middle of the 80 by 100 canvas, which must change along with the record's `w` and `h`.
 */
const CANVAS_CENTRE: Point = [40, 50];
const SOLID_SIZE = 375;
const RADIUS = 5.5;
/** How far a curve's handles reach to round off half a circle. */
const HALF_CIRCLE = 4 / 3;

/** The looping mark of the loading layer, as a Lottie record: two strokes draw themselves, and a dot grows behind each. */
export const fullScreenLoadingAnimation = () => ({
  v: '5.7.11',
  fr: 60,
  ip: 0,
  op: 180,
  w: 80,
  h: 100,
  nm: 'Loading 2',
  ddd: 0,
  assets: [],
  layers: [
    createLine('Green Line', 1, '#38d200', [29, 26], [62, 42.5]),
    createDot('Green Dot', 2, '#38d200', [15, 19], [31, 48], [32, -7, 61]),
    createDot('Blue Dot', 3, '#0f7aed', [15, 81], [24, 39], [-50, -4, 53]),
    createLine('Blue Line', 4, '#0f7aed', [29, 74], [62, 57.5]),
  ],
  markers: [],
});

function createLine(name: string, index: number, color: string, from: Point, to: Point) {
  // The line starts as a stub of 1% of its length, because `createCapsule` divides by the length
  // and a length of zero would yield NaN. It is fully drawn at frame 40.
  const shape = animate([
    [0, [createCapsule(from, moveTowards(from, to, 0.01))]],
    [40, [createCapsule(from, to)]],
  ]);
  return createLayer(name, index, color, shape, { a: CANVAS_CENTRE });
}

function createDot(
  name: string,
  index: number,
  color: string,
  centre: Point,
  [start, end]: Point,
  [tilt, overshoot, rest]: readonly [number, number, number],
) {
  // A dot is a very short capsule. From [15, 19] the centre is about 39.8 away, so 1% gives a
  // length of 0.4: a shape 11 wide and about 11.4 long, pointing at the centre.
  const shape = { a: 0, k: createCapsule(centre, moveTowards(centre, CANVAS_CENTRE, 0.01)) };
  // The green dot appears at frame 31 tilted by 32 degrees, swings past to -7 by frame 48 as it
  // reaches full size, and settles at 0 by frame 61.
  const turn: Keyframe[] = [
    [start, [tilt]],
    [end, [overshoot]],
    [rest, [0]],
  ];
  const growth: Keyframe[] = [
    [start, [0, 0, 100]],
    [end, [100, 100, 100]],
  ];
  // Anchoring at the dot's own centre makes it grow and turn in place instead of around the middle
  // of the canvas.
  return createLayer(name, index, color, shape, { a: centre, r: animate(turn), s: animate(growth) });
}

/** A square of one colour, of which only the masked shape shows; it fades in, stays and fades out. */
function createLayer(
  nm: string,
  ind: number,
  sc: string,
  shape: object,
  { a: anchor, r = { a: 0, k: 0 }, s = { a: 0, k: [100, 100, 100] } }: { a: Point; r?: object; s?: object },
) {
  // The opacity is back at 0 on frame 179, the last one before the loop restarts at 0, so the
  // restart does not show.
  const fade: Keyframe[] = [
    [0, [0]],
    [42, [100]],
    [98, [100]],
    [179, [0]],
  ];
  // `p` and `a` are the same point, once in canvas and once in solid coordinates. That lines the
  // two systems up for whichever anchor is passed.
  return {
    ddd: 0,
    ind,
    ty: 1,
    nm,
    sr: 1,
    ks: { o: animate(fade), r, p: { a: 0, k: [...anchor, 0] }, a: { a: 0, k: [...toSolid(anchor), 0] }, s },
    ao: 0,
    hasMask: true,
    masksProperties: [
      { inv: false, mode: 'a', pt: shape, o: { a: 0, k: 100 }, x: { a: 0, k: 0 }, nm: 'Mask 1' },
    ],
    sw: SOLID_SIZE,
    sh: SOLID_SIZE,
    sc,
    ip: 0,
    op: 180,
    st: 0,
    bm: 0,
  };
}

type Keyframe = readonly [frame: number, value: readonly unknown[]];

function animate(keyframes: readonly Keyframe[]) {
  // Each pair of keyframes is eased at both ends; the last keyframe carries no easing because no
  // movement follows it.
  const easing = { i: { x: 0.4, y: 1 }, o: { x: 0.4, y: 0 } };
  return {
    a: 1,
    k: keyframes.map(([t, s], i) => (i < keyframes.length - 1 ? { ...easing, t, s } : { t, s })),
  };
}

/** The outline of a stroke with round ends, in the solid's own coordinates. */
function createCapsule(from: Point, to: Point) {
  // `from` and `to` must differ, or the divisions below give NaN.
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  // For the green line from [29, 26] to [62, 42.5] the length is about 36.9, so `along` is about
  // [4.92, 2.46] and `across` about [-2.46, 4.92].
  const along: Point = [((to[0] - from[0]) / length) * RADIUS, ((to[1] - from[1]) / length) * RADIUS];
  const across: Point = [-along[1], along[0]];
  const corner = (end: Point, side: number) =>
    toSolid([end[0] + side * across[0], end[1] + side * across[1]]);
  // A cubic curve with two equal parallel handles bulges by three quarters of their length: 5.5 ×
  // 4/3 × 3/4 = 5.5, exactly the radius.
  const handle = (side: number) => [along[0] * side * HALF_CIRCLE, along[1] * side * HALF_CIRCLE];
  // The corners run around the outline, and the handles are relative to them. Only the handles at
  // the two ends have a length, so the long sides stay straight.
  return {
    v: [corner(from, -1), corner(to, -1), corner(to, 1), corner(from, 1)],
    i: [handle(-1), handle(0), handle(1), handle(0)],
    o: [handle(0), handle(1), handle(0), handle(-1)],
    c: true,
  };
}

/**
 * Maps the canvas centre [40, 50] to the solid's centre [187.5, 187.5].
 */
function toSolid([x, y]: Point): Point {
  return [x - CANVAS_CENTRE[0] + SOLID_SIZE / 2, y - CANVAS_CENTRE[1] + SOLID_SIZE / 2];
}

function moveTowards(from: Point, to: Point, part: number): Point {
  return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
}
