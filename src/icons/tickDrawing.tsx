import { plainPaints } from './pictogramPaints';

/** A white tick with a green dot over its long arm. */
export function tickDrawing({ white, accent } = plainPaints) {
  return (
    <>
      <path
        d="M91.5 120.5a6 6 0 0 0 0 8.48l14.55 14.56a7 7 0 0 0 9.9 0l22.55-22.56a6 6 0 0 0-8.49-8.49L111 131.52 99.98 120.5a6 6 0 0 0-8.48 0Z"
        {...white}
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <circle cx="143.5" cy="95.5" r="7.5" {...accent} />
    </>
  );
}
