import { expect, it } from 'vitest';
import type { Article, TarselFilter } from '../api';
import { filterTarselArticles, toggleFilter } from './selections';

const ARTICLES: Article[] = [
  { article: 'a', title: '', type: '1', categories: [7], tags: ['x'] },
  { article: 'b', title: '', type: 'video', categories: ['7'], tags: ['x', 'y'] },
  { article: 'c', title: '', type: 'video' },
];

const choose = (...ids: (string | number)[]) => ids.map((id) => ({ id, name: `Option ${id}` }));
const NOTHING: TarselFilter = { categories: [], types: [], tags: [] };

it.each([
  ['everything without a choice', {}, 'abc'],
  ['a category only by its very id', { categories: choose(7) }, 'a'],
  ['a type also by its number', { types: choose(1) }, 'a'],
  ['any option of a group', { types: choose(1, 'video') }, 'abc'],
  ['only what passes every group', { types: choose('video'), tags: choose('x') }, 'b'],
])('keeps %s', (_, chosen, kept) => {
  const articles = filterTarselArticles(ARTICLES, { ...NOTHING, ...chosen });
  expect(articles.map(({ article }) => article).join('')).toBe(kept);
});

it('adds an option by id and name, and takes it out with its twin in text', () => {
  const option = { id: 5, name: 'Option 5', picture: 'five.png' };
  const added = toggleFilter({ ...NOTHING, tags: choose('5', 6) }, option, 'tags');
  expect(added.tags).toEqual(choose('5', 6, 5));
  expect(toggleFilter(added, option, 'tags')).toEqual({ ...NOTHING, tags: choose(6) });
});
