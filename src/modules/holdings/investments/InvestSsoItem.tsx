/*
 * Draws one investment account as a button with its icon, name, balance and, where known, its
 * change with a direction. An account without a value, or with a value of zero, is left out
 * altogether. A click follows the account's link through the router helper.
 */
import type { ComponentType, ReactNode } from 'react';
import { useNavigate } from 'react-router';
import { HeroAlternativeInvestments } from '@/icons/HeroAlternativeInvestments';
import { HeroBond } from '@/icons/HeroBond';
import { HeroEquities } from '@/icons/HeroEquities';
import { HeroFunds } from '@/icons/HeroFunds';
import type { IconProps } from '@/icons/IconProps';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import type { GroupProduct } from '../model/ProductData';
import { InvestAccountType, TrendType } from '../model/vocabulary';
import styles from './InvestRow.module.css';
import { MaskedAmount } from './MaskedAmount';
import { TrendTriangle } from './TrendTriangle';

/** By the back end's account type. */
const ICONS: Readonly<Partial<Record<string, ComponentType<IconProps>>>> = {
  [InvestAccountType.FUNDS]: HeroFunds,
  [InvestAccountType.DEMAT]: HeroEquities,
  [InvestAccountType.BONDS]: HeroBond,
  [InvestAccountType.ALTERNATES]: HeroAlternativeInvestments,
};

/**
 * The caller's icon is used only where the account type has no entry in the table above.
 */
interface InvestSsoItemProps {
  productItem: GroupProduct;
  /** Of an account type that has none. */
  icon?: ReactNode;
}

/** An investment account; leads to the system that keeps it. */
export function InvestSsoItem({ productItem, icon }: InvestSsoItemProps) {
  const { goto } = useRouterDirection(useNavigate());
  const { accountType = '', displayAccountName, displayBalanceTitle, investmentValue, link } = productItem;
  // The percentage may be missing; the empty object then leaves both names undefined, and no
  // change is drawn.
  const { value, state } = productItem.productPercentage ?? {};
  // Number makes the text '0.00' count as zero too. The return has to stay below the hook calls,
  // because React needs the same hooks in the same order on each render.
  if (!investmentValue || Number(investmentValue.amount) === 0) return null;

  const Icon = ICONS[accountType];
  // POSITIVE alone gives the upright triangle, the increase style and '+' as the spoken label.
  // Otherwise the same triangle is turned by 180 degrees and read out as '-', so the direction
  // does not depend on colour.
  const isRising = state === TrendType.POSITIVE;
  // Without a link the button is still drawn, but a click does nothing.
  return (
    <button type="button" className={styles.row} onClick={() => link && goto(link)}>
      {Icon ? <Icon className={styles.icon} width={24} height={24} aria-hidden /> : icon}
      <span className={styles.name}>
        {displayAccountName}
        <span className={styles.detail}>{displayBalanceTitle}</span>
      </span>
      <span className={styles.value}>
        <MaskedAmount value={investmentValue} />
        {value && (
          <span className={isRising ? styles.increase : styles.decrease}>
            <TrendTriangle
              style={isRising ? undefined : { rotate: '180deg' }}
              role="img"
              aria-label={isRising ? '+' : '-'}
            />
            {value}
          </span>
        )}
      </span>
    </button>
  );
}
