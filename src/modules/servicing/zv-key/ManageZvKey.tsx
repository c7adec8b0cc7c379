import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { LanguageSelector } from '@/icons/LanguageSelector';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { useZvKey } from '@/modules/shared/zv-key/useZvKey';
import { ZvKeyRegister } from '@/modules/shared/zv-key/ZvKeyRegister';
import { describeFailure } from '@/services/logging/describeFailure';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { PageHeading } from '../common/PageHeading';
import { ServicingLayout } from '../common/ServicingLayout';
import { usePageLoad } from '../common/usePageLoad';
import { useSubmission } from '../common/useSubmission';
import { useSystemSettings } from '../landing/useSystemSettings';
import styles from './ManageZvKey.module.css';
import { useZvKeyErrorDialog } from './useZvKeyErrorDialog';
import { useZvKeyStatus } from './useZvKeyStatus';
import { ZvKeyUpgraded } from './ZvKeyUpgraded';
import { ZvKeyRegistrationMode, zvKeyRegistrationSteps } from './zvKeyRegistrationSteps';

/** The phone as the client's security device: sets it up, or shows its settings. */
export function ManageZvKey() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.zvKey' });
  const { back } = useRouterDirection(useNavigate());
  const { fetchZvKeyStatus } = useZvKeyStatus();
  const { doZvKeyRegister } = useZvKey();
  const { getSystemSettings } = useSystemSettings();
  const showError = useZvKeyErrorDialog();
  const { submit } = useSubmission();

  const {
    status,
    data: key,
    reload,
  } = usePageLoad(async (isWanted) => {
    try {
      return (await fetchZvKeyStatus()) ?? undefined;
    } catch (error) {
      if (!isWanted()) return undefined;
      console.error('Failed to get ZV key status:', describeFailure(error));
      showError(() => isWanted() && back());
      return undefined;
    }
  });

  const upgrade = () =>
    submit(async (isWanted) => {
      const mode = key?.isEnableEATM
        ? ZvKeyRegistrationMode.WITHOUT_WIFI_CHECK
        : ZvKeyRegistrationMode.WITH_WIFI_CHECK;
      try {
        await doZvKeyRegister(zvKeyRegistrationSteps[mode]);
      } catch (error) {
        return console.error('ZV Key Register failed:', describeFailure(error));
      }
      if (isWanted()) await reload();
      if (isWanted()) await getSystemSettings();
    });

  const needsUpgrade = key && !key.softTokenFlag;
  return (
    <>
      <ServicingLayout
        backGroundEnabled
        footer={needsUpgrade ? { ctas: [{ label: t('action'), onClick: upgrade }] } : undefined}
      >
        {status === 'failed' && <FailureNotice onRetry={reload} />}
        {needsUpgrade && <ZvKeyUpgradeHeader />}
        {key?.softTokenFlag && <ZvKeyUpgraded zvKeyStatus={key} onRefresh={reload} />}
      </ServicingLayout>
      <FullScreenLoading loading={status === 'loading'} appendToRoot />
      <ZvKeyRegister />
    </>
  );
}

function ZvKeyUpgradeHeader() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.zvKey' });
  return (
    <div className={styles.titleContainer}>
      <LanguageSelector aria-hidden />
      <PageHeading title={t('title')} subtitle={t('subtitle')} />
    </div>
  );
}
