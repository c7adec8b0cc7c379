import type { ComponentProps, ReactNode } from 'react';
import { CheckCircle } from '@/icons/CheckCircle';
import { joinClasses } from '../styles/joinClasses';
import styles from './InlineFeedback.module.css';

export interface InlineFeedBackProps extends ComponentProps<'div'> {
  /** The text; `children` unless given. */
  message?: ReactNode;
  variant?: 'normal' | 'success' | 'error';
  /** Drawn before the text; a false or empty value draws none. */
  icon?: ReactNode;
  'data-testid'?: string;
}

/** One line that says how something stands: an icon and a text. */
export function InlineFeedBack({
  message,
  variant = 'normal',
  icon = <CheckCircle />,
  children,
  className,
  ...others
}: InlineFeedBackProps) {
  return (
    <div
      className={joinClasses(styles.inlineFeedbackContainer, className)}
      data-testid={variant ? `inline-feedback-variant-${variant}` : 'inline-feedback-default'}
      role="status"
      {...others}
    >
      {icon && (
        <span className={joinClasses(styles.icon, styles[variant])} aria-hidden="true">
          {icon}
        </span>
      )}
      <span className={joinClasses(styles.message, styles[variant])}>{message ?? children}</span>
    </div>
  );
}
