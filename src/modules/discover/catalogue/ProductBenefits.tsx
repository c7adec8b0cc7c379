import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { withKeys } from '../common/withKeys';
import { type PreLoginBenefit, type PreLoginProduct, ProductModule } from '../records/preLoginRecords';
import styles from './ProductBenefits.module.css';

/** A product's figures side by side. Their headings have a row of their own, so that the figures stand in line. */
export function ProductBenefits({ benefits, module }: Pick<PreLoginProduct, 'benefits' | 'module'>) {
  if (benefits.length === 0) return null;

  const renderRow = (renderCell: (benefit: PreLoginBenefit) => ReactNode) => (
    <div className={styles.benefitContainer}>
      {withKeys(benefits).map(({ entry, key }) => (
        <div key={key} className={joinClasses(styles.benefitItem, benefits.length === 1 && styles.single)}>
          {renderCell(entry)}
        </div>
      ))}
    </div>
  );

  return (
    <div>
      {module === ProductModule.Default && renderRow(({ topText }) => topText)}
      {renderRow(({ middleItem: middle, bottomText }) => (
        <>
          <div className={styles.middleItem}>
            {middle?.prefix && <span className={styles.prefix}>{middle.prefix}</span>}
            {middle?.primary && <span className={styles.largeText}>{middle.primary}</span>}
            {middle?.suffix && <span className={styles.suffix}>{middle.suffix}</span>}
            {middle?.secondary && <span className={styles.secondary}>{middle.secondary}</span>}
            {middle?.note && module === ProductModule.Mortgage && (
              <SafeHtml className={styles.note} html={middle.note} />
            )}
          </div>
          {bottomText}
        </>
      ))}
    </div>
  );
}
