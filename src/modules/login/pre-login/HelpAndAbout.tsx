import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { ArrowSquareUpRight } from '@/icons/ArrowSquareUpRight';
import { Help } from '@/icons/Help';
import { ResponsiveDrawer } from '../common/ResponsiveDrawer';
import styles from './HelpAndAbout.module.css';
import { getHelpAndAboutSections } from './helpPages';

const keyPrefix = 'pages.pre-login.help-and-about';

/** The help button and the links behind it. */
export function HelpAndAbout() {
  const { t } = useTranslation(undefined, { keyPrefix });
  const isPanel = useIsTablet();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button
        type="button"
        className={styles.helpButton}
        aria-label={t('title')}
        aria-haspopup="dialog"
        onClick={() => setOpen(true)}
      >
        <Help width={24} height={24} color="#ffffff" aria-hidden />
      </button>
      <ResponsiveDrawer
        show={isOpen}
        title={t('title')}
        height={isPanel ? '600px' : '90%'}
        customContent={<DxaHelpAndAboutContent />}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

function DxaHelpAndAboutContent() {
  const { t } = useTranslation(undefined, { keyPrefix });
  const sections = getHelpAndAboutSections(useIsDesktopWidth());
  return (
    <div className={styles.helpAndAboutContent}>
      {sections.map(({ title, items }) => (
        <section key={title}>
          <h3 className={styles.helpAndAboutSectionTitle}>{t(title)}</h3>
          {items.map(({ text, icon, link }) => (
            <OutsideLink key={text} className={styles.link} address={link}>
              <EntryCard
                className={styles.entryCardItem}
                title={t(text)}
                leftIcon={icon}
                rightIcon={<ArrowSquareUpRight color="#AAA" />}
              />
            </OutsideLink>
          ))}
        </section>
      ))}
    </div>
  );
}
