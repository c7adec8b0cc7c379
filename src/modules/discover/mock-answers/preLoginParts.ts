/*
 * Builds the categories, link groups and benefits of a pre-login catalogue from short arguments.
 */
import { PRE_LOGIN_PRODUCTS_PATH } from '../paths';
import { type Glyph, icon } from './pictures';

/** Tabs from their names by key. */
export const tabs = (names: Record<string, string>) =>
  Object.entries(names).map(([key, name]) => ({ key, name }));

/**
 * The content is spread last, so it can replace the route set here, as a category without a
 * product list of its own does.
 */
export const category = (title: string, key: string, glyph: Glyph, content: object) => ({
  title,
  icon: icon(glyph),
  category: key,
  categoryRedirectRoute: `${PRE_LOGIN_PRODUCTS_PATH}?category=${key}`,
  ...content,
});

export const linkGroup = (title: string, links: Record<string, string>) => ({
  title,
  items: Object.entries(links).map(([name, link]) => ({
    leadingIcon: icon('gift'),
    title: name,
    link,
    trailingIcon: 'arrowRightUp',
  })),
});

/**
 * The note repeats the top text and is HTML.
 */
export const noteBenefit = (topText: string, figure: string) => ({
  topText,
  middleItem: { note: `<p>${topText}<br><strong>${figure}</strong></p>` },
});
