/*
 * Lists the links to payment settings, grouped in sections, with the instant payment enrolment
 * above them where the configuration enables it. The links come from the payment store, and the
 * request state arrives as props and goes on to `ListStatus` together with the skeleton. The
 * enrolment block loads its own data when it is mounted, so the links do not wait for it.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { CaretRight } from '@/icons/CaretRight';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { ListStatus } from '../common/ListStatus';
import { Loading } from '../common/Loading';
import type { RequestState } from '../stores/requestState';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { AaniEnrolmentAndSettings } from './AaniEnrolmentAndSettings';
import styles from './Manage.module.css';

/** The links to the client's payment settings. */
export function Manage(request: RequestState) {
  const manageLinks = usePaymentDataStore((state) => state.manageLinks);
  // Switched off, the block is never mounted, and so its request is never sent.
  const hasAani = useConfig().isConfigEnabled(ModuleName.PAYMENT, 'enableAani');
  const followLink = useFollowLink();

  // A section without a heading takes its first action's title as key, so these must differ
  // between sections, as titles must within one. A section with neither heading nor actions draws
  // an empty element.
  return (
    <ListStatus {...request} errorSource="Manage" skeleton={<ManageSkeleton />}>
      <div className={styles.manageWrapper}>
        {hasAani && <AaniEnrolmentAndSettings />}
        {manageLinks.map(({ title: heading, quickActions = [] }) => (
          <section key={heading ?? quickActions[0]?.title}>
            {heading && <h2 className={styles.title}>{heading}</h2>}
            {quickActions.length > 0 && (
              <div className={styles.quickActions}>
                {quickActions.map(({ title, link }) => (
                  <button
                    key={title}
                    type="button"
                    className={styles.actionItem}
                    onClick={() => followLink(link)}
                  >
                    {title}
                    <CaretRight width={24} height={24} aria-hidden />
                  </button>
                ))}
              </div>
            )}
          </section>
        ))}
      </div>
    </ListStatus>
  );
}

/**
 * Four bars, whatever number of links will come.
 */
function ManageSkeleton() {
  return (
    <Loading className={styles.skeletonWrapper}>
      <Repeated times={4}>
        <Skeleton className={styles.skeletonItem} width="100%" />
      </Repeated>
    </Loading>
  );
}
