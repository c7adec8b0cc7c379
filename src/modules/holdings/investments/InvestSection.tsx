/*
 * Chooses how the investments card is drawn. Maintenance comes first and puts an error in place of
 * the content. Otherwise the configured investSectionStyle picks a component from a table, and
 * that component receives the whole group.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import type { ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { useProductMaintenance } from '../model/useProductMaintenance';
import { InvestLegacyItem } from './InvestLegacyItem';
import { InvestmentsSubdivisionSection } from './InvestmentsSubdivisionSection';
import styles from './InvestSection.module.css';
import { InvestSsoSection } from './InvestSsoSection';
import { InvestStructuredSection } from './InvestStructuredSection';

/**
 * The component is chosen at run time, so each one in the table must make do with these props.
 */
interface InvestSectionProps {
  productGroupItem: ProductGroupItem;
}

/** How a market shows what the client has invested. */
const SECTIONS: Readonly<Partial<Record<string, ComponentType<InvestSectionProps>>>> = {
  legacy: InvestLegacyItem,
  sso: InvestSsoSection,
  subdivision: InvestmentsSubdivisionSection,
  groupedAndCategorized: InvestStructuredSection,
};

/** What the investments card holds. */
export function InvestSection({ productGroupItem }: InvestSectionProps) {
  const { t } = useTranslation();
  const { getConfigByKey } = useConfig();
  const { isProductInMaintenance } = useProductMaintenance();

  // Tested before the style is looked up, so a group in maintenance shows the same error whichever
  // style is configured.
  if (isProductInMaintenance(ProductGroup.INVEST)) {
    return (
      <HoldingsErrorInfo errorMsg={t('pages.modularMaintenance.errorMsg')} errorSource="InvestSection" />
    );
  }
  // A style that the table lacks gives undefined, and the section box is then drawn empty.
  const Section = SECTIONS[getConfigByKey(ModuleName.HOLDINGS, 'investSectionStyle') ?? ''];
  return <div className={styles.section}>{Section && <Section productGroupItem={productGroupItem} />}</div>;
}
