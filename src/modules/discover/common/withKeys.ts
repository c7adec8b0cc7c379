/** For lists that are replaced whole and whose entries have nothing unique: an entry is known by its place. */
export const withKeys = <Entry>(list: readonly Entry[]) => list.map((entry, key) => ({ entry, key }));
