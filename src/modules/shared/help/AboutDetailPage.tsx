import { useId } from 'react';
import { Label } from '@/design-system/label/Label';
import { useOverlayPanel } from '@/design-system/overlay/useOverlayPanel';
import { XSolid } from '@/icons/XSolid';
import { ZVLogo } from '@/icons/ZVLogo';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import styles from './AboutDetailPage.module.css';
import { AppVersion } from './AppVersion';
import { DrawerRow } from './DrawerRow';
import { useDrawerTexts } from './useDrawerTexts';

const DOCUMENTS = ['termsAndConditions', 'mobile-bankingprivacy-notice', 'infoPublicity'];

interface AboutPageProps {
  onCloseAbout: () => void;
  prefixClassName?: string;
}

function AboutPage({ onCloseAbout, prefixClassName = '' }: AboutPageProps) {
  const { t } = useDrawerTexts();
  const titleId = useId();
  const { backdropRef, panelRef, isRendered, place } = useOverlayPanel({
    isOpen: true,
    appendToRoot: true,
    prefixClassName,
    onEscape: onCloseAbout,
  });
  if (!isRendered) return null;

  return place(
    <div ref={backdropRef} className={styles.layer}>
      <div
        ref={panelRef}
        className={styles.page}
        role="dialog"
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
      >
        <header className={styles.header}>
          <h1 id={titleId}>{t('about.title')}</h1>
          <button type="button" className={styles.close} aria-label="Close" onClick={onCloseAbout}>
            <XSolid width={24} height={24} aria-hidden />
          </button>
        </header>
        <ZVLogo
          width={114}
          height={48}
          className={styles.logo ?? ''}
          color="var(--zv-blue-dark2)"
          aria-hidden
        />
        <p className={styles.description}>{t('about.description')}</p>
        <h2>
          <Label variant="sectionTitle" color="zv-black-main">
            {t('about.important-information.title')}
          </Label>
        </h2>
        {DOCUMENTS.map((name) => (
          <DrawerRow key={name} name={`about.important-information.${name}`} />
        ))}
        <p className={styles.description}>
          <AppVersion />
        </p>
      </div>
    </div>,
  );
}

/** The page about the bank, over the whole window. */
export const AboutDetailPage = withPrefixProvider(AboutPage);
