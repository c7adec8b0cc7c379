/*
 * Draws a banner that opens a drawer with explanations, followed by two optional parts. The
 * deposit protection part depends on the booking centre and the legal part on the screen, so
 * either may show without the other. One open flag drives both the drawer and the scroll lock,
 * which keeps the two in step.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { useDxaScrollLock } from '@/design-system/overlay/useDxaScrollLock';
import { useIsRealDesktop } from '@/design-system/responsive/useIsRealDesktop';
import { deploymentSettings } from '@/services/settings';
import { SHARED_MODULE_SCOPE } from '../frame/withPrefixProvider';
import styles from './ClientFooter.module.css';
import { FooterLink } from './FooterLink';
import { HkDepositProtectionLogo } from './HkDepositProtectionLogo';

/**
 * Leaving `isHongKong` out counts as true, so a caller with clients of other booking centres must
 * pass it.
 */
export interface ClientFooterProps {
  /** Whether the client is booked in Hong Kong, where deposits are protected. */
  isHongKong?: boolean;
}

/** Closes the long pages of a client. The module that shows it brings the texts: see `withClientFooterTexts`. */
export function ClientFooter({ isHongKong = true }: ClientFooterProps) {
  // The prefix has to match the nesting that `clientFooterLocales` builds: `t('subInfo')` reads
  // `landing.footer.subInfo`.
  const { t } = useTranslation(undefined, { keyPrefix: 'landing.footer' });
  const [isOpen, setIsOpen] = useState(false);
  const { isDesktop, isRealDesktop } = useIsRealDesktop();
  // The class names the area that may still scroll while the drawer is open. It has to stay the
  // one on the div inside the drawer, which holds the long explanations.
  useDxaScrollLock({ isLocked: isOpen, allowedScrollAreaClassName: styles.drawerContent });

  // The legal sentences come in pieces with links between them, and the order of the pieces is
  // fixed here for every language. In English the second line reads "If you have any questions,
  // please " + "Contact Us" + " or visit our " + the homepage link + " for more information."
  return (
    <footer className={styles['client-footer']} data-testid="client-footer">
      <button type="button" className={styles.importantInfoBanner} onClick={() => setIsOpen(true)}>
        <span className={styles.importantInfoLine} />
        {t('importantInfo')}
        <span className={styles.importantInfoLine} />
      </button>
      <Drawer
        show={isOpen}
        appendToRoot
        prefixClassName={SHARED_MODULE_SCOPE}
        title={t('importantInfo')}
        customContent={
          <div className={styles.drawerContent}>
            <p>{t('importantInfoContent')}</p>
            <p>{t('importantInfoContentSg')}</p>
          </div>
        }
        height={isDesktop ? 'auto' : '85%'}
        overlayClassName={styles.drawerOverlay}
        drawerClassName={styles.drawer}
        closeOnOverlayClick
        onClose={() => setIsOpen(false)}
      />
      {isHongKong && (
        <>
          <p className={styles.subInfo}>{t('subInfo')}</p>
          <OutsideLink
            className={styles.footerIcon}
            data-testid="client-footer-icon"
            address={deploymentSettings.depositProtectionPage}
          >
            <HkDepositProtectionLogo />
          </OutsideLink>
        </>
      )}
      {isRealDesktop && (
        <>
          <p className={styles.legalFooter} data-testid="client-footer-legal">
            {t('footerTextBefore')}
            <FooterLink address={t('footerTncUrl')}>{t('footerTncLinkText')}</FooterLink>
            {t('footerTextMiddle')}
            <FooterLink address={t('footerPrivacyUrl')}>{t('footerPrivacyLinkText')}</FooterLink>
            {t('footerTextEnd')}
            <br />
            {t('footerContactTextBefore')}
            <FooterLink address={t('footerContactUsUrl')}>{t('footerContactUsLinkText')}</FooterLink>
            {t('footerContactTextMiddle')}
            <FooterLink address={t('footerHomepageUrl')}>{t('footerHomepageLinkText')}</FooterLink>
            {t('footerContactTextAfter')}
          </p>
          <p className={styles.copyright} data-testid="client-footer-copyright">
            {t('copyright')}
          </p>
        </>
      )}
    </footer>
  );
}
