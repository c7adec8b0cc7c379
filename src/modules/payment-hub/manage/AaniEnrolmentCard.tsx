/*
 * Shows the client's enrolment for instant payments as a mobile number joined to an account. The
 * card has four outcomes, decided in this order: a skeleton while loading, nothing without data, a
 * number with a button to link an account, or a number with the linked account and an edit button.
 * Both buttons follow the same `link` from the customer data; only their wording and place differ.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { AaniBrand } from '@/icons/AaniBrand';
import { ArrowsLeftRight } from '@/icons/ArrowsLeftRight';
import { DeviceMobile } from '@/icons/DeviceMobile';
import { PencilSimple } from '@/icons/PencilSimple';
import { PlusCircle } from '@/icons/PlusCircle';
import { ZvBrand } from '@/icons/ZvBrand';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { Loading } from '../common/Loading';
import styles from './AaniEnrolmentCard.module.css';
import type { AaniCustomerData } from './useGetAaniCustomerData';

/**
 * Compared as a string: a numeric 1 would not match and would count as linked.
 */
const NO_ACCOUNT_LINKED = '1';
const LARGE_ICON = { width: 34, height: 34, 'aria-hidden': true };

interface AaniEnrolmentCardProps {
  isLoading: boolean;
  customerData: AaniCustomerData;
}

/** Without data there is no card: it would claim a linked account. */
export function AaniEnrolmentCard({ isLoading, customerData }: AaniEnrolmentCardProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.aaniEnrolment' });
  const followLink = useFollowLink();
  if (isLoading) return <AaniCardSkeleton />;
  // One filled field is enough for a card. The empty object held before any answer, or after a
  // first request that failed, has none and draws nothing, whereas a status of "0" counts, being a
  // non-empty string.
  if (!Object.values(customerData).some(Boolean)) return null;

  const { statusCd, mobileNo, accountName, accountNumber, link } = customerData;
  // Every status but "1" counts as linked, a missing one included, which is why the check for data
  // has to come first.
  const isLinked = statusCd !== NO_ACCOUNT_LINKED;
  // The plus sign is added only to a number that exists: "97150" becomes "+97150", while a missing
  // number stays empty instead of leaving a lone "+".
  return (
    <div className={styles.enrolmentCustomStyles}>
      {isLinked && (
        <div className={styles.headerContainer}>
          <div className={styles.headerView}>
            <AaniBrand width={39} height={29} aria-hidden />
            {t('registrationtitle')}
          </div>
          <button type="button" className={styles.headerButton} onClick={() => followLink(link)}>
            <PencilSimple width={16} height={16} color="#2772c7" aria-hidden />
            {t('edit')}
          </button>
        </div>
      )}
      <div className={styles.detailsContainer}>
        <Detail
          icon={<DeviceMobile {...LARGE_ICON} />}
          label={t('mobileNumber')}
          value={mobileNo && `+${mobileNo}`}
        />
        <ArrowsLeftRight className={styles.transferView} width={24} height={24} aria-hidden />
        {isLinked ? (
          <Detail icon={<ZvBrand {...LARGE_ICON} />} label={accountName} value={accountNumber} />
        ) : (
          <button type="button" className={styles.linkAccountView} onClick={() => followLink(link)}>
            <PlusCircle {...LARGE_ICON} />
            {t('linkAccount')}
          </button>
        )}
      </div>
    </div>
  );
}

/**
 * All three parts are nodes, not strings, so that the skeleton can fill the same layout with
 * placeholders.
 */
function Detail({ icon, label, value }: Record<'icon' | 'label' | 'value', ReactNode>) {
  return (
    <div className={styles.detailsView}>
      {icon}
      <div className={styles.detailsText}>{label}</div>
      <div className={styles.detailsValue}>{value}</div>
    </div>
  );
}

function AaniCardSkeleton() {
  const picture = <Skeleton containerClassName={styles.skeletonImage} height="100%" />;
  const detail = <Detail icon={picture} label={<Skeleton width="75%" />} value={<Skeleton width="100%" />} />;
  return (
    <Loading className={styles.skeletonCard}>
      {detail}
      {picture}
      {detail}
    </Loading>
  );
}
