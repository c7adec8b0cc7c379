/*
 * Renders a labelled section with a title, a description and a decorative illustration. It keeps
 * no state, and the remaining props go to the section.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import styles from './ComingSoon.module.css';
import { ComingSoonIllustration } from './ComingSoonIllustration';

/**
 * The `title` of a section is a plain string, so it is left out to make room for one that can be a
 * node.
 */
export interface ComingSoonProps extends Omit<ComponentProps<'section'>, 'title'> {
  title?: ReactNode;
  description?: ReactNode;
}

/** What stands in the place of a page that is not there yet. */
export function ComingSoon({ title, description, className, ...others }: ComingSoonProps) {
  // `useId` keeps the label's id distinct when several sections share a page. `aria-labelledby`
  // takes precedence over the fixed `aria-label`, so the visible title names the section unless
  // `others` replaces it.
  const titleId = `coming-soon-label-${useId()}`;
  return (
    <section
      className={joinClasses(styles.container, className)}
      aria-label="Coming Soon"
      aria-labelledby={titleId}
      {...others}
    >
      <div className={styles.content}>
        <Label id={titleId} variant="headTitle" className={styles.headTitle}>
          {title}
        </Label>
        <div className={styles.contentWrapper}>
          <p className={styles.text}>{description}</p>
          <ComingSoonIllustration className={styles.image} data-testid="coming-soon-icon" aria-hidden />
        </div>
      </div>
    </section>
  );
}
