import { plainPaints } from './pictogramPaints';

/** A green bar across a white one. */
export function crossDrawing() {
  return (
    <>
      <path
        d="M138.02 103.5a6 6 0 0 1 8.49 8.49l-9.84 9.83a1 1 0 0 1-1.42 0l-7.07-7.07a1 1 0 0 1 0-1.42zm-34.52 34.52 9.83-9.84a1 1 0 0 1 1.42 0l7.07 7.07a1 1 0 0 1 0 1.42l-9.84 9.83a6 6 0 0 1-8.49-8.49Z"
        {...plainPaints.white}
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M103.5 103.5a6 6 0 0 0 0 8.48l34.52 34.52a6 6 0 0 0 8.49-8.49l-34.53-34.51a6 6 0 0 0-8.48 0Z"
        {...plainPaints.accent}
      />
    </>
  );
}
