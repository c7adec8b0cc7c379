import { plainPaints } from './pictogramPaints';

const MOUTHS = {
  sad: 'M109.1 145.4a15.5 15.5 0 0 1 21.8 0 2.5 2.5 0 0 1-3.6 3.5 10.5 10.5 0 0 0-14.6 0 2.5 2.5 0 0 1-3.6-3.5Z',
  happy:
    'M109.1 141.2a15.5 15.5 0 0 0 21.8 0 2.5 2.5 0 0 0-3.6-3.5 10.5 10.5 0 0 1-14.6 0 2.5 2.5 0 0 0-3.6 3.5Z',
};

/** A square head with green eyes and mouth. */
export function faceDrawing(mood: keyof typeof MOUTHS, { white, accent } = plainPaints) {
  const eye = (x: number) => (
    <rect
      x={x}
      y="115.955"
      width="12.6695"
      height="6.33476"
      rx="3.16738"
      transform={`rotate(90 ${x} 115.955)`}
      {...accent}
    />
  );
  return (
    <>
      <path
        d="M104.5 104h21a20 20 0 0 1 20 20v22a10 10 0 0 1-10 10h-21a20 20 0 0 1-20-20v-22a10 10 0 0 1 10-10Z"
        {...white}
      />
      {eye(116.178)}
      {eye(130.221)}
      <path d={MOUTHS[mood]} {...accent} fillRule="evenodd" clipRule="evenodd" />
    </>
  );
}
