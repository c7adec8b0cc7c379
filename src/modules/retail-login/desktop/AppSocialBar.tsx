import { memo } from 'react';
import appStoreBadge from '@/assets/holdings/appStoreBadgeEn.svg';
import googlePlayBadge from '@/assets/holdings/googlePlayBadgeEn.svg';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { Facebook } from '@/icons/Facebook';
import { Linkedin } from '@/icons/Linkedin';
import { Twitter } from '@/icons/Twitter';
import { retailLoginSettings } from '@/services/settings';
import styles from './AppSocialBar.module.css';

const { desktopPictures, socialLinks: SOCIAL_LINKS } = retailLoginSettings;

const APP_STORE_BADGE_URL = desktopPictures.appStoreBadge || appStoreBadge;
const GOOGLE_PLAY_BADGE_URL = desktopPictures.googlePlayBadge || googlePlayBadge;

const BADGES = [
  ['Download on the App Store', APP_STORE_BADGE_URL],
  ['Get it on Google Play Store', GOOGLE_PLAY_BADGE_URL],
] as const;

const NETWORKS = [
  ['LinkedIn', SOCIAL_LINKS.linkedin, Linkedin],
  ['Twitter', SOCIAL_LINKS.twitter, Twitter],
  ['Facebook', SOCIAL_LINKS.facebook, Facebook],
] as const;

export const AppSocialBar = memo(function AppSocialBar() {
  return (
    <div className={styles.container}>
      <div className={styles.appBadges}>
        {BADGES.map(([name, picture]) => (
          <button key={name} type="button">
            <img className={styles.badge} src={picture} alt={name} />
          </button>
        ))}
      </div>
      <div className={styles.socialLinks}>
        {NETWORKS.map(([name, address, Icon]) => (
          <OutsideLink key={name} address={address} aria-label={name}>
            <Icon width={44} height={44} enableVwConversion={false} aria-hidden />
          </OutsideLink>
        ))}
      </div>
    </div>
  );
});
