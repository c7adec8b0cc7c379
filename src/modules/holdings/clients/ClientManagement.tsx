import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ArrowsClockwise } from '@/icons/ArrowsClockwise';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import { Pagination } from '../paging/Pagination';
import { getClientPageList } from '../paging/pageLists';
import styles from './ClientManagement.module.css';
import { ClientSearch } from './ClientSearch';
import { ClientTable } from './ClientTable';
import { formatMoment } from './clientFormats';
import { CLIENT_TABS } from './clientRecords';
import { UnregisteredClientTable } from './UnregisteredClientTable';
import { useClientManagementData } from './useClientManagementData';

/** A relationship manager's clients: those who have registered, and those whom he may invite. */
export function ClientManagement() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement' });
  const isDesktop = useIsDesktop();
  const data = useClientManagementData();
  const { tab, page, pageSize, searchQuery } = data.filters;
  const tableSection = useRef<HTMLDivElement>(null);

  const init = useEffectEvent(data.init);
  useEffect(() => void init(), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows are read from their top
  useEffect(() => {
    if (tableSection.current) tableSection.current.scrollTop = 0;
  }, [tab, page, searchQuery]);

  const tableProps = { isLoading: data.isLoading, hasSearchQuery: searchQuery !== '' };
  const table =
    tab === 'registered' ? (
      <ClientTable {...tableProps} clients={data.clients} />
    ) : (
      <UnregisteredClientTable
        {...tableProps}
        clients={data.unregisteredClients}
        onSendRegistration={data.handleSendRegistration}
      />
    );

  return (
    <div className={joinClasses(styles.pageWrapper, isDesktop && styles.desktop)}>
      <ClientSearch onSearch={data.handleSearch} />
      <div className={styles.contentFrame}>
        <div className={styles.tabsSection}>
          <div className={styles.tabs}>
            {CLIENT_TABS.map((id) => (
              <button
                key={id}
                type="button"
                className={joinClasses(styles.tab, id === tab && styles.tabActive)}
                aria-pressed={id === tab}
                onClick={() => data.handleTabChange(id)}
              >
                {t(`tabs.${id}`, { count: data[`${id}Count`] })}
              </button>
            ))}
          </div>
          <p className={styles.asOfDate}>
            {t('asOf', formatMoment(data.lastRefreshed))}
            <button
              type="button"
              className={styles.refreshBtn}
              aria-label={t('refresh')}
              onClick={data.handleRefresh}
            >
              <ArrowsClockwise width={24} height={24} color="currentColor" aria-hidden />
            </button>
          </p>
        </div>
        <div ref={tableSection} tabIndex={-1} className={styles.tableSection} aria-busy={data.isLoading}>
          <div className={styles.rows}>
            {data.isError ? <HoldingsErrorInfo errorSource="ClientManagement" onRetry={data.retry} /> : table}
            {data.totalCount > 0 && !data.isLoading && (
              <Pagination
                hasEndArrows
                page={page}
                pageSize={pageSize}
                totalCount={data.totalCount}
                listPages={getClientPageList}
                onPageChange={data.handlePageChange}
              />
            )}
          </div>
          <LandingClientFooter />
        </div>
      </div>
    </div>
  );
}
