import { type KeyboardEvent, memo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { clickWithKey } from '@/design-system/keyboard/clickWithKey';
import { CaretDown } from '@/icons/CaretDown';
import { Pagination } from '../paging/Pagination';
import { getTransactionPageList } from '../paging/pageLists';
import styles from './TransactionPagination.module.css';

export const TRANSACTION_PAGE_SIZES = [5, 10, 20] as const;

interface TransactionPaginationProps {
  currentPage: number;
  totalItems: number;
  itemsPerPage: number;
  onPageChange: (page: number) => void;
  onItemsPerPageChange: (size: number) => void;
}

export const TransactionPagination = memo(function TransactionPagination({
  currentPage,
  totalItems,
  itemsPerPage,
  onPageChange,
  onItemsPerPageChange,
}: TransactionPaginationProps) {
  return (
    <Pagination
      page={currentPage}
      pageSize={itemsPerPage}
      totalCount={totalItems}
      listPages={getTransactionPageList}
      onPageChange={onPageChange}
    >
      <PageSizeSelector size={itemsPerPage} onChange={onItemsPerPageChange} />
    </Pagination>
  );
});

function PageSizeSelector({ size, onChange }: { size: number; onChange: (size: number) => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement.pagination' });
  const [isOpen, setOpen] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  const text = t('itemsPerPage', { size });

  const close = () => {
    setOpen(false);
    button.current?.focus();
  };
  const closeOnEscape = ({ key }: KeyboardEvent) => key === 'Escape' && close();

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears what happens on the button and the options
    <div
      className={styles.paginSelection}
      onBlur={({ currentTarget, relatedTarget }) => !currentTarget.contains(relatedTarget) && setOpen(false)}
      onKeyDown={closeOnEscape}
    >
      <button
        ref={button}
        type="button"
        className={styles.paginSelectBtn}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        onClick={({ currentTarget }) => {
          // Safari gives a pressed button no focus, and without it nothing would close the list.
          currentTarget.focus();
          setOpen(!isOpen);
        }}
      >
        {text}
        <CaretDown width={16} height={16} color="#0473EA" aria-hidden />
      </button>
      {isOpen && (
        <div role="listbox" aria-label={text} className={styles.paginList}>
          {TRANSACTION_PAGE_SIZES.map((option) => (
            <div
              key={option}
              role="option"
              tabIndex={0}
              aria-selected={option === size}
              className={styles.paginOption}
              onKeyDown={clickWithKey}
              onClick={() => {
                onChange(option);
                close();
              }}
            >
              {option}
            </div>
          ))}
        </div>
      )}
    </div>
  );
}
