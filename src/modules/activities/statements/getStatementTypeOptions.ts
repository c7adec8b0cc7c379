/*
 * Builds the type filter's options, with one place that depends on the centre: Jersey offers RND
 * statements where the others offer discretionary ones.
 */
import type { TFunction } from 'i18next';
import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import { StatementType } from '../api';
import { JERSEY } from '../filters/accountOptions';

/** The kinds of statement that an investment centre issues. */
export function getStatementTypeOptions(centre: string, t: TFunction): FilterOption[] {
  const option = (value: string, key: string) => ({ value, label: t(`pages.landing.tab.filters.${key}`) });
  // "All" stands first because `findDefault` takes the first option when a single choice has no
  // value yet.
  return [
    option(StatementType.ALL, 'all'),
    option(StatementType.CONSOLIDATED, 'consolidatedStatement'),
    option(StatementType.MARGIN, 'collateralisedTradingAccountStatement'),
    centre === JERSEY
      ? option(StatementType.RND, 'rndStatement')
      : option(StatementType.DISCRETIONARY, 'discretionaryPortfolioStatement'),
    option(StatementType.INTERIM, 'interimStatement'),
  ];
}
