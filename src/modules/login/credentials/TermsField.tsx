import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { TermCondition } from '@/design-system/legacy-form/TermCondition';
import { clientWebPages } from '@/modules/shared/client-footer/clientWebPages';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useCredentialModeStore } from '../stores/useCredentialModeStore';
import styles from './TermsField.module.css';

/** Whether the client accepts the bank's terms. The answer never outlives the form, not even its reload. */
export function TermsField() {
  const { t } = useTranslation(undefined, { keyPrefix: 'components.user-profile' });
  const { open } = useBrowser();
  const { tncAccepted = false, setTncAccepted, resetTncAccepted } = useCredentialModeStore();

  useEffect(() => {
    // Unlike "beforeunload" it comes on every phone, and only when the page really goes.
    window.addEventListener('pagehide', resetTncAccepted);
    return () => {
      window.removeEventListener('pagehide', resetTncAccepted);
      resetTncAccepted();
    };
  }, [resetTncAccepted]);

  return (
    <TermCondition
      checked={tncAccepted}
      onChange={() => setTncAccepted(!tncAccepted)}
      customContent={
        <>
          {t('acceptTerms')}{' '}
          <button type="button" className={styles.link} onClick={() => open(clientWebPages.userAgreement)}>
            {t('termsAndConditions')}
          </button>
        </>
      }
    />
  );
}
