import { useEffect, useId, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { TickMark } from '@/icons/TickMark';
import backdrop from './backdrop.png';
import styles from './ChangeUsernamePasswordSuccess.module.css';
import { ChangeCredentialCompleteType, type CredentialType } from './records';
import { useChangeCredentialStore } from './useChangeCredentialStore';

export const finishChange = () =>
  useChangeCredentialStore.getState().setCompleteChangeCredential(ChangeCredentialCompleteType.SUCCESS);

/** Says that the change succeeded. Its button is the only way on. */
export function ChangeUsernamePasswordSuccess({ type }: { type: CredentialType }) {
  const { t } = useTranslation(undefined, { keyPrefix: `shared-modules.change-${type}` });
  const pageRef = useRef<HTMLElement>(null);
  const titleId = useId();

  // The button that had the focus is gone; from here the page is read aloud.
  useEffect(() => pageRef.current?.focus({ preventScroll: true }), []);

  return (
    <section ref={pageRef} className={styles.page} aria-labelledby={titleId} tabIndex={-1}>
      <header className={styles.header} style={{ backgroundImage: `url(${backdrop})` }}>
        <TickMark width={200} height={200} aria-hidden />
        <h1 id={titleId} className={styles.headerTitle}>
          {t('successful.header-title')}
        </h1>
      </header>
      <div className={styles.panel}>
        <h2 className={styles.title}>{t('successful.content-title')}</h2>
        <p className={styles.text}>{t('successful.content-text')}</p>
      </div>
      <div className={styles.footer}>
        <Button className={styles.done} size="medium" variant="lightPrimary" onClick={finishChange}>
          {t('action.Done')}
        </Button>
      </div>
    </section>
  );
}
