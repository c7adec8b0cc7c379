import { type ComponentProps, useId } from 'react';
import styles from './Label.module.css';

export type LabelVariant =
  | 'title'
  | 'subTitle'
  | 'headTitle'
  | 'subHeadTitle'
  | 'pageTitle'
  | 'formTitle'
  | 'formSubTitle'
  | 'sectionTitle'
  | 'cardTitle'
  | 'subText'
  | 'greeting'
  | 'link'
  | 'secondaryLink'
  | 'totalLabel'
  | 'holdingTitle'
  | 'holdingDesc'
  | 'currency'
  | 'boldFont'
  | 'normalFont'
  | 'disabled';

export interface LabelProps extends ComponentProps<'label'> {
  /** The text's typographic role. */
  variant?: LabelVariant;
  /** The name of a colour token without its dashes, such as "zv-blue-main". */
  color?: string;
  required?: boolean;
  'data-testid'?: string;
}

/** The one text component: titles, captions, small print and text links. */
export function Label({
  variant,
  color,
  className,
  style,
  required = false,
  'data-testid': testId = ['label', variant, color].filter(Boolean).join('-'),
  ...others
}: LabelProps) {
  const instance = useId();
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the caller names the control, or draws plain text
    // biome-ignore lint/a11y/useAriaPropsSupportedByRole: screens mark a required caption this way
    <label
      className={[styles.label, variant && styles[variant], className].filter(Boolean).join(' ')}
      style={{ ...(color && { color: `var(--${color})` }), ...style }}
      data-testid={`${testId}-${instance}`}
      aria-required={required || undefined}
      {...others}
    />
  );
}
