import { useTranslation } from 'react-i18next';
import styles from './ClientTable.module.css';
import searchEmptyImage from './search-empty.svg';

export function SearchEmptyState() {
  const { t } = useTranslation();
  return (
    <div className={styles.emptyState} role="status">
      <img src={searchEmptyImage} width={242.69} height={89.17} alt="" />
      {t('pages.clientManagement.noMatchingClient')}
    </div>
  );
}
