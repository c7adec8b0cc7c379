import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Checkbox } from '@/design-system/choice/Checkbox';
import { CheckboxGroup } from '@/design-system/choice/CheckboxGroup';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SkeletonCards } from '../common/SkeletonRows';
import { SuccessResultType } from '../common/SuccessResultType';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import styles from './ManageSubscriptions.module.css';
import { marketInsightsPublications } from './publications';
import { useRetrieveMceSettings, useStoreMceSettings } from './subscriptionCalls';

/** Which of the bank's research publications the client receives. */
export function ManageSubscriptions() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.manageSubscriptions' });
  const { goto } = useRouterDirection(useNavigate());
  const { status, data: mceSettingsData = [], reload } = useRetrieveMceSettings();
  const { storeMceSettings } = useStoreMceSettings();
  const { isBusy, submit } = useSubmission();
  const reportSuccess = useSuccessReport(SuccessResultType.MANAGE_SUBSCRIPTIONS);
  const [chosen, setChosen] = useState<readonly string[]>();

  // With those that the page can't show: they go back as they came.
  const selected = chosen ?? mceSettingsData.filter(({ value }) => value).map(({ key }) => key);
  const isChanged = mceSettingsData.some(({ key, value }) => selected.includes(key) !== Boolean(value));
  const options = marketInsightsPublications.filter(({ code }) =>
    mceSettingsData.some(({ key }) => key === code),
  );

  const save = () =>
    submit(async (isWanted) => {
      const publicationTypes = mceSettingsData.map(({ key }) => ({ key, value: selected.includes(key) }));
      if (await storeMceSettings({ publicationTypes }))
        reportSuccess(isWanted, () => goto('/manage-subscriptions/success'));
    });

  return (
    <ServicingFormPage
      title={t('title')}
      subtitle={t('subtitle')}
      isBusy={isBusy}
      isWaiting={status === 'loading'}
      action={{ label: t('submit'), isDisabled: !isChanged || selected.length === 0, onPress: save }}
    >
      {status === 'loading' && <SkeletonCards titleWidth="40%" lineWidth="70%" />}
      {status === 'failed' && <FailureNotice onRetry={reload} />}
      {status === 'loaded' && options.length === 0 && <EmptyView description={t('emptyMsg')} />}
      {status === 'loaded' && options.length > 0 && (
        <CheckboxGroup
          name="vertical-group"
          orientation="vertical"
          className={styles.options}
          aria-label={t('title')}
          value={selected}
          onChange={setChosen}
        >
          {options.map(({ code, texts, Icon }) => (
            <Checkbox key={code} value={code}>
              <span className={styles.checkboxItem}>
                <Icon className={styles.iconBox} width={24} height={24} color="black" aria-hidden />
                <span className={styles.labelText}>{t(`options.${texts}.label`)}</span>
                <span className={styles.description}>{t(`options.${texts}.desc`)}</span>
              </span>
            </Checkbox>
          ))}
        </CheckboxGroup>
      )}
    </ServicingFormPage>
  );
}
