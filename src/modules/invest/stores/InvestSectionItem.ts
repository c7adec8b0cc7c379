import type { ReactElement } from 'react';

/** The role of a record in its section. */
export const QuickActionStyle = {
  Header: 'header',
  Icon: 'icon',
  Text: 'text',
  Link: 'link',
  Button: 'button',
  Card: 'card',
} as const;
export type QuickActionStyle = (typeof QuickActionStyle)[keyof typeof QuickActionStyle];

export interface InvestSectionItem {
  style?: QuickActionStyle;
  title?: string;
  /** In texts of help and of drawers it may hold markup and line feeds. */
  description?: string;
  /** The name of an icon, or the icon. */
  icon?: string | ReactElement;
  /** "drawer" opens the record's drawer. */
  link?: string;
  status?: string;
  header?: string;
  drawer?: readonly InvestSectionItem[];
}

/** What the page that arranges the sections knows of their records. */
export interface SectionStatus {
  isLoading?: boolean;
  isError?: boolean;
}

export const findByStyle = (items: readonly InvestSectionItem[], wanted: QuickActionStyle) =>
  items.find(({ style }) => style === wanted);

export const filterByStyle = (items: readonly InvestSectionItem[], wanted: QuickActionStyle) =>
  items.filter(({ style }) => style === wanted);

/** One list feeds the tiles at the top and the blocks at the bottom. */
export interface ActionListProps extends SectionStatus {
  actionList?: readonly InvestSectionItem[];
}

export const isBlock = ({ header, description }: InvestSectionItem): boolean =>
  Boolean(header || description);
