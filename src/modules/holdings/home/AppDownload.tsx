/*
 * Shows the badges of the two app stores as links to the phone app, in Chinese or English artwork.
 * Both entries come from one table, so a further store needs just another entry there.
 */
import { useTranslation } from 'react-i18next';
import appStoreBadgeEn from '@/assets/holdings/appStoreBadgeEn.svg';
import appStoreBadgeZh from '@/assets/holdings/appStoreBadgeZh.svg';
import googlePlayBadgeEn from '@/assets/holdings/googlePlayBadgeEn.svg';
import googlePlayBadgeZh from '@/assets/holdings/googlePlayBadgeZh.svg';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { holdingsCommonConfig } from '../config';
import styles from './AppDownload.module.css';

/**
 * The addresses are read from the configuration once, when the module loads. The literal types
 * keep alt usable as part of a translation key.
 */
const STORES = [
  {
    testId: 'app-store-link',
    address: holdingsCommonConfig.appleAppStoreHome.value,
    badge: appStoreBadgeEn,
    chineseBadge: appStoreBadgeZh,
    alt: 'appStoreAlt',
  },
  {
    testId: 'google-play-link',
    address: holdingsCommonConfig.googlePlayStoreHome.value,
    badge: googlePlayBadgeEn,
    chineseBadge: googlePlayBadgeZh,
    alt: 'googlePlayAlt',
  },
] as const;

/** Invites whoever sits at a desktop to the phone app. */
export function AppDownload() {
  const { t, i18n } = useTranslation();
  // The match is exact: zh-CN and zh-HK get the Chinese badges, any other language code the
  // English ones.
  const isChinese = i18n.language === 'zh-CN' || i18n.language === 'zh-HK';
  return (
    <section className={styles.section}>
      <p className={styles.title}>{t('pages.product.experienceMobileApp')}</p>
      <div className={styles.card} data-testid="app-download-card">
        {STORES.map(({ testId, address, badge, chineseBadge, alt }) => (
          <OutsideLink key={testId} address={address} data-testid={testId}>
            <img src={isChinese ? chineseBadge : badge} alt={t(`pages.product.${alt}`)} />
          </OutsideLink>
        ))}
      </div>
    </section>
  );
}
