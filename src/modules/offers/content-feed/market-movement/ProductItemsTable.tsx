/*
 * Draws rows of a name, a price and a change. The change is text and is never parsed as a number:
 * its first character alone decides the colour and the arrow.
 */
import { ArrowDecreasing } from '@/icons/ArrowDecreasing';
import { ArrowIncreasing } from '@/icons/ArrowIncreasing';
import type { ProductItem } from '../../core/contentFeedRecords';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import styles from './ProductItemsTable.module.css';

const TRENDS = new Map([
  ['+', { className: styles.rise, Arrow: ArrowIncreasing }],
  ['-', { className: styles.fall, Arrow: ArrowDecreasing }],
]);

function ChangeCells({ change }: { change: string }) {
  // "+1.2%" finds the rise and "-0.4%" the fall. "0.00%" starts with a digit and finds nothing, so
  // it gets the flat style and an arrow cell that is there but empty.
  const trend = TRENDS.get(change.charAt(0));
  return (
    <>
      <td className={trend?.className ?? styles.flat}>{change}</td>
      <td className={styles.arrow}>{trend && <trend.Arrow aria-hidden />}</td>
    </>
  );
}

function Table({ content }: { content?: readonly ProductItem[] }) {
  // A missing or empty price or change leaves out its cells altogether.
  return (
    <div className={styles.border}>
      <table className={styles.table}>
        <tbody>
          {content?.map(({ index, price, change }, place) => (
            <tr key={index ?? place}>
              <th scope="row">
                <span className={styles.index}>{index}</span>
              </th>
              {price && <td>{price}</td>}
              {change && <ChangeCells change={change} />}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}

export const ProductItemsTable = withEmptyCheck(withPrefixProvider(Table));
