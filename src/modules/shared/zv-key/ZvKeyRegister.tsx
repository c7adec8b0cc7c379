import { useTranslation } from 'react-i18next';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { FullPageLayer } from '../frame/FullPageLayer';
import { useEndWithoutHost } from '../frame/useEndWithoutHost';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import { Result } from './Result';
import { type ZvKeyConfig, ZvKeyRegisterStep } from './records';
import { useZvKeyRun } from './useZvKeyRun';
import { useZvKeyStore } from './useZvKeyStore';
import { WiFiReminder } from './WiFiReminder';
import styles from './ZvKeyRegister.module.css';
import { ZvKeyRegisterEntry } from './ZvKeyRegisterEntry';

const { close } = useZvKeyStore.getState();

function FlowHost() {
  const { visible, config, runNumber } = useZvKeyStore();
  useSubscribeEvent({ eventType: AppEvent.LogoutAction, listener: close });
  useSubscribeEvent({ eventType: AppEvent.SessionInvalidated, listener: close });
  useEndWithoutHost(close);
  return visible && <Flow key={runNumber} config={config} />;
}

function Flow({ config }: { config: ZvKeyConfig }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.zv-key.zv-key-register-entry' });
  const { run, step, isLoading, result } = useZvKeyRun(config);
  return (
    <div className={styles.host}>
      <FullPageLayer className={styles.layer} aria-label={t('title')} inert={isLoading} onBack={run.goBack}>
        <PageLayout variant="gradient" enableBottomSafeArea={false}>
          {step === ZvKeyRegisterStep.Entry && <ZvKeyRegisterEntry run={run} />}
          {step === ZvKeyRegisterStep.WiFiReminder && <WiFiReminder run={run} />}
          {step === ZvKeyRegisterStep.Result && result && <Result resultInfo={result} />}
        </PageLayout>
      </FullPageLayer>
      <FullScreenLoading loading={isLoading} className={styles.loading ?? ''} />
    </div>
  );
}

/** Binds the phone to the account, over the screen that asked for it. */
export const ZvKeyRegister = withPrefixProvider(FlowHost);
