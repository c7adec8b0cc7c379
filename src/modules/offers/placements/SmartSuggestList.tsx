import { withEmptyCheck } from '../core/withEmptyCheck';
import { withPrefixProvider } from '../core/withPrefixProvider';
import { SmartSuggest, type SmartSuggestItem } from './SmartSuggest';
import styles from './SmartSuggestList.module.css';

function Suggestions({ data }: { data?: readonly SmartSuggestItem[] }) {
  if (!data?.length) return null;
  return (
    <ul className={styles.list}>
      {data.map((item, index) => (
        <li key={item.id ?? index}>
          <SmartSuggest item={item} />
        </li>
      ))}
    </ul>
  );
}

/** The suggestions that belong to a group of holdings; nothing where there are none. */
export const SmartSuggestList = withEmptyCheck(withPrefixProvider(Suggestions));
