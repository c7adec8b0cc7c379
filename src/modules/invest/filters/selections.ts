import type { Article, ArticleFilterOption, Selection, TarselFilter, WealthNeedsFilter } from '../api';

export const WealthNeedsFilterCategory = {
  WealthNeeds: 'wealth-needs',
  Types: 'types',
  Tags: 'tags',
} as const;
export const TarselFilterCategory = { Categories: 'categories', Types: 'types', Tags: 'tags' } as const;

/** A group of options, with the key of its title. */
export interface FilterGroup<Group extends string> {
  category: Group;
  titleKey: string;
}

const DEFAULT_TARSEL_CATEGORY = 'mirrowen';

/** Takes a number and its decimal text for the same. */
export const isSameId = (a: unknown, b: unknown): boolean => String(a) === String(b);

/** Within a group one option is enough; every group with a choice must hold. */
export function filterTarselArticles(
  articles: readonly Article[],
  { categories, types, tags }: TarselFilter,
): readonly Article[] {
  const passes = (chosen: readonly ArticleFilterOption[], test: (id: ArticleFilterOption['id']) => unknown) =>
    chosen.length === 0 || chosen.some(({ id }) => test(id));
  return articles.filter(
    (article) =>
      passes(categories, (id) => article.categories?.includes(id)) &&
      passes(types, (id) => isSameId(id, article.type)) &&
      passes(tags, (id) => article.tags?.includes(id)),
  );
}

/** An article names its needs as its categories. */
export const filterArticles = (articles: readonly Article[], selection: WealthNeedsFilter) =>
  filterTarselArticles(articles, { ...selection, categories: selection['wealth-needs'] });

export function buildTarselDefaultFilter(options: Partial<TarselFilter> | undefined): TarselFilter {
  const categories = options?.categories?.filter(({ id }) => id === DEFAULT_TARSEL_CATEGORY) ?? [];
  return { categories, types: [], tags: [] };
}

export const checkIfFilterSelected = (
  list: readonly ArticleFilterOption[],
  option: ArticleFilterOption,
): boolean => list.some(({ id, name }) => id === option.id && name === option.name);

type Edit = <Group extends string>(
  selection: Selection<Group>,
  option: ArticleFilterOption,
  category: NoInfer<Group>,
) => Selection<Group>;

const addFilter: Edit = (selection, { id, name }, category) => ({
  ...selection,
  [category]: [...selection[category], { id, name }],
});

const removeFilter: Edit = (selection, option, category) => ({
  ...selection,
  [category]: selection[category].filter(({ id }) => !isSameId(id, option.id)),
});

export const toggleFilter: Edit = (selection, option, category) =>
  (checkIfFilterSelected(selection[category], option) ? removeFilter : addFilter)(
    selection,
    option,
    category,
  );
