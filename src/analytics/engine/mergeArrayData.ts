import { type Fields, hasFields, isRecord } from '../fields';

/** Lays a record over another. Lists are merged element by element, see `mergeLists`. */
export function doMergeArrayData(base: Fields, overlay: Fields): Fields {
  if (!hasFields(overlay)) return base;
  if (!hasFields(base) || base === overlay) return overlay;
  return mergeFields(base, overlay, mergeLists);
}

/** The fields of both; where both hold a list of their own, the given function decides. Undefined hides nothing. */
function mergeFields(
  base: Fields,
  overlay: Fields,
  merge: (base: readonly unknown[], overlay: readonly unknown[]) => readonly unknown[],
): Fields {
  const merged: Record<string, unknown> = { ...base };
  for (const [name, own] of Object.entries(overlay)) {
    const below = base[name];
    if (own === undefined) continue;
    const areLists = Array.isArray(own) && Array.isArray(below) && own !== below;
    merged[name] = areLists ? merge(below, own) : own;
  }
  return merged;
}

function mergeLists(base: readonly unknown[], overlay: readonly unknown[]): unknown[] {
  return Array.from({ length: Math.max(base.length, overlay.length) }, (_, index) => {
    const [below = {}, own = {}] = [base[index], overlay[index]];
    if (isRecord(below) && isRecord(own)) return mergeFields(below, own, joinLists);
    return index < overlay.length ? own : below;
  });
}

/** Lists inside the elements of lists are joined, the overlay's first; an empty one empties them. */
const joinLists = (base: readonly unknown[], overlay: readonly unknown[]): readonly unknown[] =>
  overlay.length > 0 ? [...overlay, ...base] : overlay;
