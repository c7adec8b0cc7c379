import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Checkbox } from '@/design-system/choice/Checkbox';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { Select } from '@/design-system/select/Select';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { cardDrawer } from '../common/dialogPlacement';
import { Field } from '../common/Field';
import { SecretInput } from '../common/SecretInput';
import { ServicingFormPage } from '../common/ServicingFormPage';
import styles from './ConnectSorvikPage.module.css';
import { DpsContent, ImportantInformation } from './SorvikNotes';
import { useSorvikCountries } from './sorvikCalls';
import { getCountryName } from './sorvikRecords';
import { type ConnectionForm, useMarketConnection } from './useMarketConnection';

const EMPTY_FORM: ConnectionForm = { country: '', username: '', password: '', termsAcceptance: false };

/** The last step is the answer's. */
const PROGRESS_PER_INPUT = 20;

/** Links the client's accounts in another market, by the credentials of that market's online banking. */
export function ConnectSorvikPage() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.sorvik.connect' });
  const { status, data: countries = [], reload } = useSorvikCountries();
  const { isBusy, connectMarket } = useMarketConnection();
  const [form, setForm] = useState(EMPTY_FORM);
  const [progress, setProgress] = useState(0);

  /** Typing alone does not move the bar. */
  const complete = (fields: Partial<ConnectionForm> = {}) => {
    const next = { ...form, ...fields };
    setForm(next);
    setProgress(Object.values(next).filter(Boolean).length * PROGRESS_PER_INPUT);
  };

  return (
    <ServicingFormPage
      title={t('title')}
      hasClientFooter={false}
      progressPercent={progress}
      contentGap={50}
      isBusy={isBusy}
      action={{
        label: t('submitButton'),
        isDisabled: !Object.values(form).every(Boolean),
        onPress: () => connectMarket(form),
      }}
    >
      {status === 'failed' && <FailureNotice onRetry={reload} />}
      <Field label={t('countryLabel')}>
        {(id) => (
          <Select
            id={id}
            disabled={status !== 'loaded'}
            placeholder={t('countryPlaceholder')}
            drawerTitle={t('countryLabel')}
            drawerProps={cardDrawer}
            options={countries.map((country) => ({
              id: country.countryCode,
              label: getCountryName(country),
            }))}
            value={form.country}
            onChange={(country: string) => complete({ country })}
          />
        )}
      </Field>
      <Field label={t('usernameLabel')}>
        {(id) => (
          <BasicInput
            id={id}
            autoComplete="off"
            autoCapitalize="none"
            spellCheck={false}
            placeholder={t('usernamePlaceholder')}
            value={form.username}
            onChange={({ target }) => setForm({ ...form, username: target.value })}
            onBlur={() => complete()}
          />
        )}
      </Field>
      <Field label={t('passwordLabel')}>
        {(id) => (
          <SecretInput
            id={id}
            className={styles.password}
            // The browser would offer the password of this application, which another market must never get.
            autoComplete="new-password"
            showLabel="Show passcode"
            hideLabel="Hide passcode"
            value={form.password}
            onChange={({ target }) => setForm({ ...form, password: target.value })}
            onBlur={() => complete()}
          />
        )}
      </Field>
      <Checkbox
        className={styles.terms}
        checked={form.termsAcceptance}
        onChange={({ target }) => complete({ termsAcceptance: target.checked })}
      >
        <span className={styles.termTextWrapper}>
          {t('guidelinesTextBefore')}
          <OutsideLink address={t('guidelinesUrl')}>{t('guidelinesLinkText')}</OutsideLink>
          {t('guidelinesTextAfter')}
          <OutsideLink address={t('clientTermsUrl')}>{t('clientTermsLinkText')}</OutsideLink>
          {t('clientTermsTextAfter')}
        </span>
      </Checkbox>
      <ImportantInformation />
      <DpsContent />
    </ServicingFormPage>
  );
}
