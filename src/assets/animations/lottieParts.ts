/** The parts of the published Lottie format that our animations are made of, so that their records read as drawings. */

export type Point = readonly [x: number, y: number];

/** First and second control point of a cubic easing curve: x1, y1, x2, y2. */
export type Easing = readonly [number, number, number, number];

export const LINEAR: Easing = [0.167, 0.167, 0.833, 0.833];

export interface Key<Value> {
  frame: number;
  value: Value;
  /** How the value goes on to the next key. */
  easing?: Easing;
}

type KeyValue = number | readonly number[] | PathData;

const still = (value: KeyValue) => ({ a: 0, k: value });

/** A value that moves from key to key, and rests before the first one and after the last. */
export function animate<Value extends KeyValue>(keys: readonly Key<Value>[], easing: Easing = LINEAR) {
  return {
    a: 1,
    k: keys.map(({ frame, value, easing: own }, index) => {
      const key = { t: frame, s: Array.isArray(value) ? value : [value] };
      if (index === keys.length - 1) return key;
      const [x1, y1, x2, y2] = own ?? easing;
      return { ...key, o: { x: x1, y: y1 }, i: { x: x2, y: y2 } };
    }),
  };
}

/** A value that jumps at each key. */
export function hold(keys: readonly (readonly [frame: number, value: number])[]) {
  return { a: 1, k: keys.map(([frame, value]) => ({ t: frame, s: [value], h: 1 })) };
}

type Animated = ReturnType<typeof animate | typeof hold>;
type Animatable<Value extends KeyValue> = Value | Animated;

function toProperty(value: Animatable<KeyValue>) {
  return typeof value === 'object' && 'a' in value ? value : still(value as KeyValue);
}

export interface Transform {
  position?: Animatable<Point>;
  anchor?: Animatable<Point>;
  scale?: Animatable<readonly number[]>;
  rotation?: Animatable<number>;
  opacity?: Animatable<number>;
}

function toTransform({
  position = [0, 0],
  anchor = [0, 0],
  scale = [100, 100, 100],
  rotation = 0,
  opacity = 100,
}: Transform) {
  return {
    p: toProperty(position),
    a: toProperty(anchor),
    s: toProperty(scale),
    r: toProperty(rotation),
    o: toProperty(opacity),
  };
}

export interface PathData {
  /** Vertices, and the handles before and after each, relative to it. */
  v: readonly Point[];
  i: readonly Point[];
  o: readonly Point[];
  /** Whether the path is closed. */
  c: boolean;
}

export function polygon(v: readonly Point[], isClosed = true): PathData {
  const straight = v.map((): Point => [0, 0]);
  return { v, i: straight, o: straight, c: isClosed };
}

/** The length of a handle that makes four curves a circle, as a part of its radius. */
const ROUND = 0.5523;

export function ellipse([x, y]: Point, radiusX: number, radiusY = radiusX): PathData {
  const [handleX, handleY] = [radiusX * ROUND, radiusY * ROUND];
  return {
    v: [
      [x, y - radiusY],
      [x + radiusX, y],
      [x, y + radiusY],
      [x - radiusX, y],
    ],
    i: [
      [-handleX, 0],
      [0, -handleY],
      [handleX, 0],
      [0, handleY],
    ],
    o: [
      [handleX, 0],
      [0, handleY],
      [-handleX, 0],
      [0, -handleY],
    ],
    c: true,
  };
}

/** The same outline drawn the other way round: inside another one it is a hole. */
export function reversed({ v, i, o, c }: PathData): PathData {
  return { v: v.toReversed(), i: o.toReversed(), o: i.toReversed(), c };
}

export const path = (data: PathData | Animated) => ({ ty: 'sh', ks: toProperty(data) });

export const fill = (colour: Animatable<readonly number[]>, opacity = 100) => ({
  ty: 'fl',
  c: toProperty(colour),
  o: still(opacity),
  r: 1,
});

export const rectangle = (centre: Point, size: Point, radius = 0) => ({
  ty: 'rc',
  d: 1,
  p: still(centre),
  s: still(size),
  r: still(radius),
});

export const group = (name: string, items: readonly object[], transform: Transform = {}) => ({
  ty: 'gr',
  nm: name,
  it: [...items, { ty: 'tr', ...toTransform(transform), sk: still(0), sa: still(0) }],
});

interface LayerOptions extends Transform {
  index: number;
  /** The index of the layer that this one moves with. */
  parent?: number;
  name: string;
  /** The frame after the last one. */
  end: number;
}

function layer(type: number, { index, parent, name, end, ...transform }: LayerOptions) {
  return {
    ddd: 0,
    ty: type,
    ind: index,
    ...(parent !== undefined && { parent }),
    nm: name,
    sr: 1,
    ks: toTransform(transform),
    ao: 0,
    ip: 0,
    op: end,
    st: 0,
    bm: 0,
  };
}

export const shapeLayer = (options: LayerOptions, shapes: readonly object[]) => ({
  ...layer(4, options),
  shapes,
});

/** A layer that shows another composition of the record. */
export const compositionLayer = (options: LayerOptions & { asset: string; size: Point }) => {
  const { asset, size, ...others } = options;
  return { ...layer(0, others), refId: asset, w: size[0], h: size[1] };
};

/** Draws nothing: other layers are placed relative to it. */
export const nullLayer = (options: LayerOptions) => layer(3, options);

/** A layer that shows an image of the record. */
export const imageLayer = ({ asset, ...options }: LayerOptions & { asset: string }) => ({
  ...layer(2, options),
  refId: asset,
});

/** A line with round ends and corners. */
export const stroke = (colour: readonly number[], width: number) => ({
  ty: 'st',
  c: still(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

/** Leaves the part between two percentages of the paths before it. */
export const trim = (start: Animatable<number>, end: Animatable<number>) => ({
  ty: 'tm',
  s: toProperty(start),
  e: toProperty(end),
  o: still(0),
  m: 1,
});

interface Gradient {
  from: Animatable<Point>;
  to: Animatable<Point>;
  /** Offset, red, green and blue of both stops; then, if they are not opaque, offset and opacity of both. */
  stops: Animatable<readonly number[]>;
}

/** A linear gradient between two colours. */
export const gradientFill = ({ from, to, stops }: Gradient) => ({
  ty: 'gf',
  t: 1,
  s: toProperty(from),
  e: toProperty(to),
  g: { p: 2, k: toProperty(stops) },
  o: still(100),
  r: 1,
});
