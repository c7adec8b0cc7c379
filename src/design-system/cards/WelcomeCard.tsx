/*
 * Draws an optional icon, then a container with an optional title and subtitle as two Labels of
 * the same colour.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import styles from './WelcomeCard.module.css';

/**
 * The `title` of a `div` is left out of the inherited properties: here the name means the heading,
 * and it is not passed to the element as a tooltip.
 */
export interface WelcomeCardProps extends Omit<ComponentProps<'div'>, 'title'> {
  icon?: ReactNode;
  title?: string;
  subtitle?: string;
}

/** A slide that greets the client before he logs in. */
export function WelcomeCard({ icon, title, subtitle, className, ...others }: WelcomeCardProps) {
  // The text container is drawn even when title and subtitle are both missing.
  return (
    <div className={joinClasses(styles.welcomeCard, className)} {...others}>
      {icon && <div className={styles.welcomeIcon}>{icon}</div>}
      <div className={styles.contentContainer}>
        {title && (
          <Label variant="title" color="zv-grey-white" className={styles.titleText}>
            {title}
          </Label>
        )}
        {subtitle && (
          <Label variant="subTitle" color="zv-grey-white" className={styles.subTitleText}>
            {subtitle}
          </Label>
        )}
      </div>
    </div>
  );
}
