import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { useOverlayFocus } from '@/design-system/overlay/useOverlayFocus';
import { useOverlayRegistration } from '@/design-system/overlay/useOverlayRegistration';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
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
  const layerRef = useRef<HTMLDivElement>(null);
  useOverlayRegistration(true, layerRef);
  useOverlayFocus({
    isOpen: true,
    isRendered: true,
    backdropRef: layerRef,
    panelRef: layerRef,
    // A page, not a box: it is left by its own buttons.
    onEscape: () => {},
  });

  return (
    <div className={styles.host}>
      <div
        ref={layerRef}
        className={styles.layer}
        role="dialog"
        aria-modal="true"
        aria-label={t('title')}
        tabIndex={-1}
        inert={isLoading}
      >
        <PageLayout variant="gradient" enableBottomSafeArea={false}>
          {step === ZvKeyRegisterStep.Entry && <ZvKeyRegisterEntry run={run} />}
          {step === ZvKeyRegisterStep.WiFiReminder && <WiFiReminder run={run} />}
          {step === ZvKeyRegisterStep.Result && result && <Result resultInfo={result} />}
        </PageLayout>
      </div>
      <FullScreenLoading loading={isLoading} className={styles.loading ?? ''} />
    </div>
  );
}

/** Binds the phone to the account, over the screen that asked for it. */
export const ZvKeyRegister = withPrefixProvider(FlowHost);
