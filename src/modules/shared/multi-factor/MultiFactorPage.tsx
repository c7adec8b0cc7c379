import { useEffect, useEffectEvent, useId } from 'react';
import { useTranslation } from 'react-i18next';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import type { RestError } from '@/services/http/records';
import { FullPageLayer } from '../frame/FullPageLayer';
import { SidebarBackButton } from '../frame/SidebarBackButton';
import styles from './MultiFactorPage.module.css';
import { OtpInput } from './OtpInput';
import { ResendButton } from './ResendButton';
import { readText } from './records';
import { useMultiFactorError } from './useMultiFactorError';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

/** The page over the whole application on which the client enters a code. */
export function MultiFactorPage() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.multi-factor-form' });
  const { attempt, formType, verificationConfig, verificationError, loading, close } =
    useMultiFactorFormStore();
  const { handleVerificationError } = useMultiFactorError();
  const titleId = useId();

  const report = useEffectEvent(({ code, description }: RestError) =>
    handleVerificationError(code, description),
  );
  useEffect(() => {
    if (verificationError) report(verificationError);
  }, [verificationError]);

  const { title, description, phoneNum, webId } = verificationConfig.additionalField ?? {};
  const shownTitle = readText(title) || t('title');
  const note = t('note', '');
  const leave = () => {
    if (!loading) close();
  };

  return (
    <FullPageLayer
      className={styles.layer}
      aria-labelledby={titleId}
      inert={loading}
      onEscape={leave}
      onBack={leave}
    >
      <PageLayout variant="gradient" enableBottomSafeArea={false}>
        <FormLayout
          header={{ leadingAction: close, customSidebarContent: <SidebarBackButton onClick={close} /> }}
          content={{ contentGap: 24 }}
        >
          <div>
            <h1 id={titleId} className={styles.title}>
              {shownTitle}
            </h1>
            <p className={styles.description}>
              {[readText(description) || t('description'), readText(phoneNum)].filter(Boolean).join(' ')}
            </p>
          </div>
          <OtpInput key={attempt} label={shownTitle} />
          <ResendButton key={formType} />
          {readText(webId) && <WebId id={readText(webId)} />}
          {note && <p className={styles.note}>{note}</p>}
        </FormLayout>
      </PageLayout>
    </FullPageLayer>
  );
}

/** The client compares it with the one in the message, so as not to enter the code on a forged page. */
function WebId({ id }: { id: string }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.multi-factor-form' });
  return (
    <p className={styles.webId}>
      {t('web-id-desc')}
      <strong>{id}</strong>
    </p>
  );
}
