import { OffersScope } from '../core/OffersScope';
import { SmartSuggest, type SmartSuggestItem } from './SmartSuggest';
import styles from './SmartSuggestList.module.css';

/** The suggestions that belong to a group of holdings; nothing where there are none. */
export function SmartSuggestList({ data = [] }: { data?: readonly SmartSuggestItem[] }) {
  if (data.length === 0) return null;
  return (
    <OffersScope>
      <ul className={styles.list}>
        {data.map((item) => (
          <li key={item.id}>
            <SmartSuggest item={item} />
          </li>
        ))}
      </ul>
    </OffersScope>
  );
}
