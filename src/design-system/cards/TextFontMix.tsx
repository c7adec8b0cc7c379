/*
 * Puts two strings into one paragraph, the first in a `strong` element.
 */
import type { ComponentProps } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './TextFontMix.module.css';

interface TextFontMixProps extends ComponentProps<'p'> {
  boldString?: string;
  normalString?: string;
}

/** One line of text whose beginning is heavier. */
export function TextFontMix({ boldString, normalString, className, ...others }: TextFontMixProps) {
  // No space is added between the two, so the strings must bring it; an empty `boldString` draws
  // no `strong`.
  return (
    <p className={joinClasses(styles.textFontMix, className)} {...others}>
      {boldString && <strong>{boldString}</strong>}
      {normalString}
    </p>
  );
}
