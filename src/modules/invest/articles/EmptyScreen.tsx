/*
 * Says that no articles are left and offers a button to clear the filter; the caller decides what
 * clearing does, and gets no click event passed in.
 */
import { useTranslation } from 'react-i18next';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import styles from './EmptyScreen.module.css';

export function EmptyScreen({ onClearFilter }: { onClearFilter: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.common' });
  return (
    <EmptyView title={t('emptyList1')} description={t('emptyList2')}>
      <button type="button" className={styles.clear} onClick={() => onClearFilter()}>
        {t('clearFilters')}
      </button>
    </EmptyView>
  );
}
