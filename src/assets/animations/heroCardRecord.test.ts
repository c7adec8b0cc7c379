/*
 * Checks the hero card records by replaying their opacity keys frame by frame, without a Lottie
 * player. `readFrames` turns a record into one entry per frame, and the tests compare these lists
 * with the expected timing, order and pictures.
 */
import { expect, it } from 'vitest';
import { getSheenRotation } from './heroCardRecord';
import { heroIntroAnimation } from './heroIntroAnimation';
import { heroLoopAnimation } from './heroLoopAnimation';
import { mergeRepeatedPictures } from './mergeRepeatedPictures';

interface ImageLayer {
  ty: number;
  refId: string;
  ks: { o: { k: { t: number; s: number[] }[] } };
}

/** The image that is opaque at each frame. */
function readFrames(record: typeof heroIntroAnimation): string[] {
  // Asset '0' is the composition that holds the picture sequence.
  const sequence = record.assets.find((asset) => asset.id === '0') as unknown as { layers: ImageLayer[] };
  const images = sequence.layers.filter((layer) => layer.ty === 2);
  return Array.from({ length: record.op }, (_, frame) =>
    images
      .filter(({ ks }) => ks.o.k.findLast((key) => key.t <= frame)?.s[0] === 100)
      .map(({ refId }) => refId)
      .join(),
  );
}

// The last start follows from the count: place 179 begins at 1790 / 3, rounded 597, and place 160
// at 1600 / 3, rounded 533.
it.each([
  ['intro', heroIntroAnimation, 180, 597],
  ['loop', heroLoopAnimation, 161, 533],
])('shows one picture at a time, thirty a second, in the %s', (_, record, count, lastStart) => {
  const frames = readFrames(record);
  const changes = frames.flatMap((id, frame) => (frame > 0 && id !== frames[frame - 1] ? [frame] : []));
  expect(changes.slice(0, 6)).toEqual([3, 7, 10, 13, 17, 20]);
  expect(changes.at(-1)).toBe(lastStart);
  // A frame with two opaque images would give an entry such as "4,5", and one with none an empty
  // entry; either breaks this list.
  expect([...new Set(frames)]).toEqual([
    ...Array.from({ length: count - 1 }, (_, index) => String(index + 2)),
    '1',
  ]);
  const pictures = record.assets.flatMap((asset) => ('p' in asset ? [asset.p] : []));
  expect(pictures).toHaveLength(count);
  expect(pictures.filter((picture) => !picture.startsWith('data:image/jpeg;base64,'))).toEqual([]);
});

it('sweeps the sheen across the border and back', () => {
  // 456 is the turning frame, and 600 must equal 0 for the loop to close.
  expect([0, 456, 600].map((frame) => Number(getSheenRotation(frame).toFixed(4)))).toEqual([
    30.6, 139.9318, 30.6,
  ]);
});

it.each([heroIntroAnimation, heroLoopAnimation])(
  'shows the same when each picture has one layer',
  (record) => {
    // Compares the pictures themselves, since merging may leave other ids in the sequence.
    const readPictures = (played: typeof record) => {
      const pictures = new Map(played.assets.map((asset) => [asset.id, 'p' in asset && asset.p]));
      return readFrames(played).map((id) => pictures.get(id));
    };
    const merged = mergeRepeatedPictures(record);
    const [before, after] = [readPictures(record), readPictures(merged)];
    expect(after.every((picture, frame) => picture === before[frame])).toBe(true);
    // As many images must remain as there are different pictures.
    expect(merged.assets.filter((asset) => 'p' in asset)).toHaveLength(new Set(before).size);
  },
);
