import type { ReactNode } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './Tag.module.css';

export const TagStyle = {
  blue: 'blue',
  green: 'green',
  grey: 'grey',
  red: 'red',
  lightGreen: 'light-green',
  pink: 'pink',
  aquaBlue: 'aqua-blue',
  yellow: 'yellow',
  iceBlue: 'ice-blue',
  lightGrey: 'light-grey',
  gradientBlue: 'gradient-blue',
  gradientGreen: 'gradient-green',
  gradientSilver: 'gradient-silver',
  gradientGoled: 'gradient-goled',
  gradientPlatinum: 'gradient-platinum',
} as const;
export type TagStyle = (typeof TagStyle)[keyof typeof TagStyle];

/** The class of a colour bears the name of its key. */
const colorClassMap = Object.fromEntries(
  Object.entries(TagStyle).map(([key, color]) => [color, styles[key]]),
);

export interface TagProps {
  /** Another colour than those of `TagStyle` gives the plain shape alone. */
  color?: TagStyle | (string & {});
  text?: ReactNode;
}

/** A small coloured label, such as the state of a payment. */
export function Tag({ color = '', text }: TagProps) {
  return <span className={joinClasses(styles.tagContainer, colorClassMap[color])}>{text}</span>;
}
