/** Groups come in the order of their first member, and members keep theirs. */
export function groupInOrder<Item, Key>(
  items: readonly Item[],
  getKey: (item: Item) => Key,
): [Key, Item[]][] {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const key = getKey(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return [...groups];
}
