import { plainPaints } from './pictogramPaints';

/** The green drop that accompanies a pictogram: where its tip is, and how far it is turned from pointing down. */
export function dropDrawing(tipX: number, tipY: number, turn = 0) {
  return (
    <path
      d="M0 0c-2.8-4-7.5-7-7.5-12a7.5 7.5 0 0 1 15 0c0 5-4.7 8-7.5 12Z"
      transform={`translate(${tipX} ${tipY}) rotate(${turn})`}
      {...plainPaints.accent}
      fillRule="evenodd"
      clipRule="evenodd"
    />
  );
}
