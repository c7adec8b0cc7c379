import type { ComponentProps, ReactNode } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './AmountWithCurrency.module.css';

type AmountColor = 'green' | 'grey' | 'black';

export interface AmountWithCurrencyProps extends Omit<ComponentProps<'div'>, 'prefix'> {
  currencyCode: string;
  /** Shown as it is: the caller formats it. */
  amount: ReactNode;
  /** Stands directly before the currency code, such as a minus sign. */
  prefix?: string;
  currencyColor?: AmountColor;
  amountColor?: AmountColor;
  amountSize?: 'primary' | 'secondary';
}

/** An amount with its currency code in front. */
export function AmountWithCurrency({
  currencyCode,
  amount,
  prefix = '',
  currencyColor = 'grey',
  amountColor = 'black',
  amountSize = 'secondary',
  className,
  ...others
}: AmountWithCurrencyProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: screens give other roles
    <div
      className={joinClasses(styles.balanceIndicatorContainer, className)}
      role="region"
      aria-label="AmountWithCurrency"
      {...others}
    >
      <span className={joinClasses(styles.currency, styles[currencyColor])}>{prefix + currencyCode}</span>
      <span className={joinClasses(styles.amount, styles[amountColor], styles[amountSize])}>{amount}</span>
    </div>
  );
}
