import type { ProductGroupItem } from '../model/ProductData';
import styles from './InvestRow.module.css';

/** What the bank has to say about the figures above. */
export function InvestDisclaimer({ disclaimers = [] }: Pick<ProductGroupItem, 'disclaimers'>) {
  if (disclaimers.length === 0) return null;
  return (
    <ul className={styles.disclaimer}>
      {disclaimers.map(({ title }) => (
        <li key={title}>{title}</li>
      ))}
    </ul>
  );
}
