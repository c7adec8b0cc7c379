import { useTranslation } from 'react-i18next';
import { ListEmpty } from '@/icons/ListEmpty';
import styles from './EmptyScreen.module.css';

export function EmptyScreen({ onClearFilter }: { onClearFilter: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.common' });
  return (
    <div className={styles.empty}>
      <ListEmpty aria-hidden />
      <div role="status">
        <p className={styles.title}>{t('emptyList1')}</p>
        <p className={styles.hint}>{t('emptyList2')}</p>
      </div>
      <button type="button" className={styles.clear} onClick={() => onClearFilter()}>
        {t('clearFilters')}
      </button>
    </div>
  );
}
