/*
 * Draws the first page and runs its start sequence once: the location notice, then the bypass
 * value, then profiling. The profiling goes to the log-in attempt as its gate, and the footer's
 * biometric log-in runs through the same attempt. A desktop window gets another page, but the
 * sequence is the same.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import { ZvKeyRegister } from '@/modules/shared/zv-key/ZvKeyRegister';
import { safeSessionStorage } from '@/services/browserStorage';
import { getUrlParam } from '@/services/environment/urlParams';
import { useHandleBiometricLogin } from '../attempt/useHandleBiometricLogin';
import { BiometricEntry } from '../biometrics/BiometricEntry';
import { DesktopLogin } from '../desktop/DesktopLogin';
import { useLoginAttempt } from '../log-in/useLoginAttempt';
import { useTmx } from '../native/useTmx';
import { PageLoading } from '../parts/PageLoading';
import { BYPASS_KEY } from '../second-factor/useTokenStep';
import { ImportantNotice } from './ImportantNotice';
import styles from './PreLogin.module.css';
import { PreLoginFooter } from './PreLoginFooter';
import { PreLoginHeader } from './PreLoginHeader';
import { useNotice } from './useNotice';

/** The module's first page. A wide browser window has the log-in there at once. */
export function PreLogin() {
  const isDesktop = useIsDesktop();
  const { showLocationNotice } = useNotice();
  const { profileSessionId, configAndProfileSessionId } = useTmx();
  const { handleBiometricLogin } = useHandleBiometricLogin();
  const { loading, attempt, renewGate } = useLoginAttempt({ profile: profileSessionId });
  // A ref and not state, because it must change at once and needs no new render.
  const hasStarted = useRef(false);

  const start = useEffectEvent(async () => {
    if (hasStarted.current) return;
    // Set before the first await. If React runs the effect twice, as its strict mode does in
    // development, the second run ends here while the notice is still open.
    hasStarted.current = true;
    // Profiling is set up with the answer.
    await showLocationNotice();
    // Written even without the parameter, so that a value from an earlier visit in the same
    // session is cleared.
    safeSessionStorage.setItem(BYPASS_KEY, getUrlParam(BYPASS_KEY) ?? '');
    // Must follow the notice, since the configuration reads the stored answer.
    renewGate(configAndProfileSessionId);
  });
  useEffect(() => void start(), []);

  // Comes after the hooks, so the start sequence also runs for a desktop window.
  if (isDesktop) return <DesktopLogin />;
  return (
    <PageLayout enableBottomSafeArea={false}>
      <PageLoading loading={loading} />
      <main className={styles.preLoginWrapper}>
        <PreLoginHeader />
        <div className={styles.content}>
          <ImportantNotice />
        </div>
        <PreLoginFooter doBiometricLogin={() => attempt(handleBiometricLogin)} />
      </main>
      <BiometricEntry />
      <ChangeCredential />
      <ZvKeyRegister />
    </PageLayout>
  );
}
