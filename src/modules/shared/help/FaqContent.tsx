import { useTranslation } from 'react-i18next';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { useBrowser } from '@/services/bridge/useBrowser';
import { SHARED_MODULE_SCOPE } from '../frame/withPrefixProvider';
import { ContactUs } from './ContactUs';
import { Copyright } from './Copyright';
import styles from './FaqContent.module.css';
import { useDrawerTexts } from './useDrawerTexts';
import { useFaqData } from './useFaqData';

/** The market's help document: its phone numbers, its questions and their answers. */
export function FaqContent() {
  const { t } = useDrawerTexts();
  const { t: translate } = useTranslation();
  const { open } = useBrowser();
  const { faqData, hasFailed } = useFaqData();

  if (!faqData && hasFailed) {
    return (
      <p className={styles.failure} role="alert">
        {translate('shared-modules.error.common.GENERAL_EXCEPTION')}
      </p>
    );
  }
  if (!faqData) return <FaqSkeleton />;

  const { contactList, faqs, tncLink } = faqData;
  return (
    <div className={styles.content}>
      <ContactUs
        title={t('faq-drawer.contact-us.title')}
        description={t('faq-drawer.contact-us.description')}
        contactList={contactList}
        cssPrefix={SHARED_MODULE_SCOPE}
      />
      {faqs.map(({ question, answer }) => (
        <CollapsiblePanel key={question} title={question} expandContent={answer} />
      ))}
      <footer className={styles.footer}>
        {tncLink && (
          <button type="button" className={styles.terms} onClick={() => open(tncLink)}>
            {t('faq-drawer.tnc.title')}
          </button>
        )}
        <Copyright />
      </footer>
    </div>
  );
}

const ROWS = Array.from({ length: 8 }, (_, place) => place);

function FaqSkeleton() {
  return (
    <div className={styles.content} aria-busy="true">
      {ROWS.map((row) => (
        <div key={row} className={styles.skeletonRow}>
          <div className={styles.skeletonText}>
            <Skeleton width="90%" />
            <Skeleton width="60%" />
          </div>
          <Skeleton width={24} height={24} />
        </div>
      ))}
    </div>
  );
}
