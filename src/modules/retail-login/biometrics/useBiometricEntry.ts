import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import type { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';

/** Invites the client to enable biometric log-in. */
export function useBiometricEntry() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.biometric.entry.action' });
  const { goto } = useRouterDirection(useNavigate());
  const { getType } = useBiometricSdk();
  const { getAuthStatus } = useAuthStatus();
  const { setBiometricEntry, resetBiometricEntry, setLoginPageType } = useLoginStore.getState();

  const ask = (biometricType: BiometricType) =>
    new Promise<boolean>((resolve) =>
      setBiometricEntry({
        biometricType,
        actions: [
          { label: t('enable-later'), onClick: () => resolve(false) },
          { label: t('enable-now'), onClick: () => resolve(true) },
        ],
      }),
    );

  /** Whether he wants it now; never rejects. Who has not logged in yet is led there first. */
  const showBiometricEntry = async (): Promise<boolean> => {
    try {
      const isWanted = await untilSessionEnds(ask(await untilSessionEnds(getType())));
      if (isWanted && getAuthStatus() === AuthStatus.UNAUTHENTICATED) {
        setLoginPageType(LoginPageType.BIOMETRIC);
        goto('/login');
      }
      return isWanted;
    } catch {
      // The phone does not name its sensor, or the session has ended.
      return false;
    } finally {
      resetBiometricEntry();
    }
  };

  return { showBiometricEntry };
}
