import { type ReactNode, useId } from 'react';
import { Checkbox, type CheckboxProps } from '../choice/Checkbox';
import styles from './TermCondition.module.css';

export interface TermConditionProps extends CheckboxProps {
  /** Stands beside the box and names it. */
  customContent?: ReactNode;
}

/** A check box for terms that may hold links. */
export function TermCondition({ customContent, ...checkboxProps }: TermConditionProps) {
  const contentId = useId();
  const isNamedByContent = customContent && !checkboxProps['aria-label'] && !checkboxProps.children;
  return (
    <div className={styles.termConditionContainer}>
      <div className={styles.checkboxWrapper}>
        <Checkbox aria-labelledby={isNamedByContent ? contentId : undefined} {...checkboxProps} />
      </div>
      <div id={contentId}>{customContent}</div>
    </div>
  );
}
