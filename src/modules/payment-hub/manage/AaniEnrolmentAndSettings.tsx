import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { AaniEnrolmentCard } from './AaniEnrolmentCard';
import styles from './AaniEnrolmentCard.module.css';
import { useGetAaniCustomerData } from './useGetAaniCustomerData';

/** The mobile number and the account with which the client takes instant payments in the United Arab Emirates. */
export function AaniEnrolmentAndSettings() {
  const { t } = useTranslation();
  const { isLoading, aaniCustomerData, getData } = useGetAaniCustomerData();
  const load = useEffectEvent(getData);
  useEffect(() => void load(), []);

  return (
    <section>
      <h2 className={styles.enrollmentTitle}>{t('pages.landing.tab.aaniEnrolment.title')}</h2>
      <p className={styles.enrollmentDescription}>{t('pages.landing.tab.aaniEnrolment.description')}</p>
      <AaniEnrolmentCard isLoading={isLoading} customerData={aaniCustomerData} />
    </section>
  );
}
