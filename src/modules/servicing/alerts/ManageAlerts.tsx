/*
 * Shows the client's alert settings as switches and saves them when they differ from what was
 * loaded. The loaded choices stay untouched, while the first press puts a complete changed set
 * beside them, which from then on is what the page shows. Submit compares the two sets, converts
 * the changed one and sends it, and a successful save moves on to the success page. A failed save
 * leaves the changed set in place, so the client can send it again.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SkeletonRows } from '../common/SkeletonRows';
import { SuccessResultType } from '../common/SuccessResultType';
import { SwitchRow } from '../common/SwitchRow';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import { useGetManageNotification, useSaveManageNotification } from './alertCalls';
import { type AlertChoices, alertChannels, alertTypes, hasChanges, toAlertSettings } from './alertSettings';
import styles from './ManageAlerts.module.css';
import { TransactionsInfo } from './TransactionsInfo';
import { useAlertsWay } from './useAlertsWay';

/** On which channels, and of what, the bank notifies the client. */
export function ManageAlerts() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.manageAlerts' });
  const { status, data: loaded, reload } = useGetManageNotification();
  const { storeManageNotification } = useSaveManageNotification();
  const { goBack, goToSuccess } = useAlertsWay();
  const { isBusy, submit } = useSubmission();
  const reportSuccess = useSuccessReport(SuccessResultType.MANAGE_ALERTS);
  const [changed, setChanged] = useState<AlertChoices>();
  // Until the first press there is no changed set and the loaded one is shown. After a failed load
  // there is neither, so no switches appear.
  const choices = changed ?? loaded;

  const save = () =>
    submit(async (isWanted) => {
      // The store call tells the client of a failure by itself, so nothing more is done here when
      // it gives false.
      if (changed && (await storeManageNotification(toAlertSettings(changed))))
        reportSuccess(isWanted, goToSuccess);
    });

  // Submit needs a real difference: switching Email off and on again disables it once more. The
  // risk text stays out while loading but is shown after a failed load too. Its lines serve as
  // React keys, so they have to differ from each other.
  return (
    <ServicingFormPage
      title={t('title')}
      subtitle={t('description')}
      onBack={goBack}
      isBusy={isBusy}
      isWaiting={status === 'loading'}
      action={{
        label: t('submit'),
        isDisabled: !(changed && loaded && hasChanges(changed, loaded)),
        onPress: save,
      }}
    >
      {status === 'loading' && <SkeletonRows count={5} height={48} />}
      {status === 'failed' && <FailureNotice onRetry={reload} />}
      {choices && <AlertSwitches choices={choices} onChange={setChanged} />}
      {status !== 'loading' && (
        <section className={styles.riskDisclosure}>
          <h2>{t('riskDisclosure.title')}</h2>
          {t('riskDisclosure.content')
            .split('\n')
            .map((line) => (
              <p key={line}>{line}</p>
            ))}
        </section>
      )}
    </ServicingFormPage>
  );
}

/**
 * Draws the switches without state of its own; the choices come from the page and go back to it.
 */
function AlertSwitches({
  choices,
  onChange,
}: {
  choices: AlertChoices;
  onChange: (choices: AlertChoices) => void;
}) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.manageAlerts' });
  const bind = ({ Icon, field }: (typeof alertTypes)[number]) => ({
    icon: <Icon width={24} height={24} aria-hidden />,
    isOn: choices[field],
    // Passes on a new object with all five flags, since the page keeps it in place of the loaded
    // set and later sends it whole.
    onPress: () => onChange({ ...choices, [field]: !choices[field] }),
  });
  // The kinds are shown while at least one channel is on. Hiding them does not change their flags,
  // so they reappear as they were.
  return (
    <>
      <div className={styles.list}>
        {alertChannels.map((row) => (
          <SwitchRow key={row.id} {...bind(row)} label={t(`channels.${row.id}`)} />
        ))}
      </div>
      {alertChannels.some(({ field }) => choices[field]) && (
        <section className={styles.list}>
          <h2 className={styles.sectionTitle}>{t('typesTitle')}</h2>
          {alertTypes.map((row) => (
            <SwitchRow
              key={row.id}
              {...bind(row)}
              label={t(`types.${row.id}.label`)}
              description={t(`types.${row.id}.description`)}
              extra={row.id === 'transactions' && <TransactionsInfo />}
            />
          ))}
        </section>
      )}
    </>
  );
}
