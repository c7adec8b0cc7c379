import type { ComponentProps, ReactNode } from 'react';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import styles from './FormStepContent.module.css';

export interface FormStepContentProps extends Pick<ComponentProps<'div'>, 'ref' | 'className' | 'children'> {
  title?: ReactNode;
  subtitle?: ReactNode;
  fieldsClassName?: string;
  hideHeader?: boolean;
}

/** One step of a form: what it is about, and its fields below. */
export function FormStepContent({
  title,
  subtitle,
  children,
  className,
  fieldsClassName,
  hideHeader = false,
  ref,
}: FormStepContentProps) {
  // An empty title means no header at all, also with a subtitle.
  const hasHeader = !hideHeader && Boolean(title ?? subtitle);
  return (
    <div ref={ref} className={joinClasses(styles.base, className)}>
      {hasHeader && (
        <div className={styles.header}>
          {title && (
            <Label variant="formTitle" className={styles.title}>
              {title}
            </Label>
          )}
          {subtitle && (
            <Label variant="formSubTitle" className={styles.subtitle}>
              {subtitle}
            </Label>
          )}
        </div>
      )}
      <div className={joinClasses(styles.fields, fieldsClassName)}>{children}</div>
    </div>
  );
}
