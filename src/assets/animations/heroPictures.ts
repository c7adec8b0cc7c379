const files = import.meta.glob<string>('./hero-card/*.jpg', {
  query: '?inline',
  import: 'default',
  eager: true,
});

/** A frame of the ribbon as a data URI; `scripts/drawHeroCard.mjs` draws them. */
function pick(name: string): string {
  return files[`./hero-card/${name}.jpg`] ?? '';
}

/** Each picture stays for two places: the ribbon moves slowly. */
const pickPairs = (name: string, places: number) =>
  Array.from({ length: places }, (_, place) => pick(`${name}-${Math.floor(place / 2)}`));

const forth = pickPairs('pose', 81);

/** The ribbon turns and comes back, 161 places. */
export const loopPictures: readonly string[] = [...forth, ...forth.slice(0, -1).toReversed()];

/** A light passes over the ribbon, which then turns and comes back, 180 places. */
export const introPictures: readonly string[] = [
  ...pickPairs('shine', 19),
  ...loopPictures.slice(0, -12),
  ...pickPairs('settle', 12),
];
