/*
 * Draws a placeholder from optional parts: a picture, a text and a button that leads to products.
 * The kind of holding decides where the button goes, through a table of configuration keys, and
 * also names the button for analytics. Kinds without an entry lead to the Discover module.
 */
import { type ComponentType, memo } from 'react';
import { useNavigate } from 'react-router';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import type { IconProps } from '@/icons/IconProps';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { ProductGroup } from '../model/ProductGroup';
import styles from './EmptyState.module.css';

/** The configured addresses under which a client finds products of that kind. */
const DISCOVER_LINKS: Readonly<Partial<Record<string, string>>> = {
  [ProductGroup.CASH]: 'cashEmptyDiscoverBtnLink',
  [ProductGroup.INVEST]: 'investEmptyDiscoverBtnLink',
  [ProductGroup.MORTGAGES]: 'investEmptyDiscoverBtnLink',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'investEmptyDiscoverBtnLink',
  [ProductGroup.LOAN]: 'loanEmptyDiscoverBtnLink',
};

/**
 * Each part is drawn only when given, so with no props at all an empty wrapper remains.
 */
interface EmptyStateProps {
  /** A `ProductGroup`. */
  holdingType?: string;
  /**
   * Hidden from screen readers, so whatever it tells must also stand in `emptyText`.
   */
  EmptyImage?: ComponentType<IconProps>;
  emptyText?: string;
  /** Without it there is no button. */
  emptyBtnLabel?: string;
  /**
   * This class and the two below are added to the component's own, not put in their place.
   */
  customerClass?: string | undefined;
  customTextStyle?: string | undefined;
  customImageStyle?: string | undefined;
}

/** Stands where a group, a portfolio or a chart has nothing to show. */
export const EmptyState = memo(function EmptyState({
  holdingType = '',
  EmptyImage,
  emptyText,
  emptyBtnLabel,
  customerClass,
  customTextStyle,
  customImageStyle,
}: EmptyStateProps) {
  const { goto } = useRouterDirection(useNavigate());
  const { getConfigByKey } = useConfig();

  // For `ProductGroup.CASH` the address is the one configured under `cashEmptyDiscoverBtnLink`. An
  // unknown or empty `holdingType` finds no key and goes to Discover instead.
  const discover = () => {
    // This is the name of a setting, not an address; the address is looked up only on the click.
    // When the setting is absent, `goto` gets an empty string.
    const link = DISCOVER_LINKS[holdingType];
    goto(
      link
        ? (getConfigByKey(ModuleName.HOLDINGS, link) ?? '')
        : { pathname: '', module: ModuleName.DISCOVER },
    );
  };

  return (
    <div className={joinClasses(styles.emptyStateWrapper, customerClass)}>
      {EmptyImage && <EmptyImage className={joinClasses(styles.image, customImageStyle)} aria-hidden />}
      {emptyText && <p className={joinClasses(styles.text, customTextStyle)}>{emptyText}</p>}
      {emptyBtnLabel && (
        <button
          type="button"
          className={styles.btn}
          data-analytics-id={`empty_state_${holdingType.toLowerCase()}`}
          onClick={discover}
        >
          {emptyBtnLabel}
          <CaretRight width={15.8} height={15.8} aria-hidden />
        </button>
      )}
    </div>
  );
});
