/*
 * Computes the data of a three-dot animation from a few figures for each dot. drawDot turns them
 * into outline, colour and position keyframes, all at the frames listed in FRAMES. The export is a
 * function, so each call builds new data.
 */
import { animate, ellipse, fill, group, type Point, path, shapeLayer } from '@/assets/animations/lottieParts';

const FRAMES = [0, 9, 18, 27, 36, 45, 54, 63, 72, 73, 82];
const END = 82;
const RADIUS = 3.89;
const [LEFT, MIDDLE, RIGHT] = [3.89, 18.89, 33.89];
const [GROUND, PEAK] = [17, 6.5];
const BLUE = [0.06, 0.48, 0.93, 1];
const GREEN = [0.22, 0.82, 0, 1];
const ALL_GREEN = [18, 72, 73];

const atFrames = <Value>(valueAt: (frame: number) => Value) =>
  FRAMES.map((frame) => ({ frame, value: valueAt(frame) }));

interface Dot {
  x: number;
  /** Where it has slid to at frame 9. */
  slidesTo: number;
  /**
   * Has to be one of FRAMES, or no keyframe would match and the dot would never hop.
   */
  hopsAt: number;
  isBlobAtRest?: boolean;
}

function drawDot({ x, slidesTo, hopsAt, isBlobAtRest }: Dot, place: number) {
  const outline = atFrames((frame) =>
    isBlobAtRest && (frame <= 9 || frame === END) ? ellipse([0, 0], 7.22, 7.5) : ellipse([0, 0], RADIUS),
  );
  const colour = atFrames((frame) => (frame === hopsAt || ALL_GREEN.includes(frame) ? GREEN : BLUE));
  // The left dot is at x 33.89 on frame 9, back at 3.89 on frame 18, and up at 6.5 on frame 27,
  // its hop.
  const position = atFrames((frame): Point => [frame === 9 ? slidesTo : x, frame === hopsAt ? PEAK : GROUND]);
  const name = String(place + 1);
  return shapeLayer({ index: place + 1, name, end: END, position: animate(position) }, [
    group(name, [path(animate(outline)), fill(animate(colour))]),
  ]);
}

/** Three dots that swap places and then hop in turn, 1.36 s a pass. */
export const dotsLoaderAnimation = () => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: 81.54,
  w: 43,
  h: 30,
  ddd: 0,
  assets: [],
  layers: [
    { x: LEFT, slidesTo: RIGHT, hopsAt: 27 },
    { x: MIDDLE, slidesTo: MIDDLE, hopsAt: 45 },
    { x: RIGHT, slidesTo: LEFT, hopsAt: 63, isBlobAtRest: true },
  ].map(drawDot),
});
