/*
 * Takes the last log-in time from the log-in store and shows it on a card. A time that is empty or
 * can't be parsed formats to undefined, and the translated default text takes its place.
 */
import { useTranslation } from 'react-i18next';
import profilePicture from '@/assets/servicing/profile.svg';
import { ServicesSettingsCard } from '@/design-system/cards/ServicesSettingsCard';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import styles from './CustomerProfile.module.css';
import { formatLastLogin } from './formatLastLogin';

/** Tells the client when he last logged in, so that he notices if somebody else has. */
export function CustomerProfile() {
  // The short keys below resolve under this prefix: "lastLogin" is pages.landing.header.lastLogin.
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.header' });
  const lastLoginDate = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.lastLoginDate);
  return (
    <div className={styles.customerProfile}>
      <ServicesSettingsCard
        className={styles.card}
        imageUrl={profilePicture}
        title={t('lastLogin')}
        subTitleBoldPrefix={formatLastLogin(lastLoginDate) ?? t('defaultLastLogin')}
        subTitle=" "
      />
    </div>
  );
}
