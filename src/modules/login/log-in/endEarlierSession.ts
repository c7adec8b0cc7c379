import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

/** For a log-in that begins: nothing of an earlier session goes with it. The key of its own attempt stays. */
export function endEarlierSession(): void {
  const { status, setAuthStatus } = useAuthStatusStore.getState();
  if (status !== AuthStatus.UNAUTHENTICATED) {
    const { rsaEncryptionConfig, setRsaEncryptionConfig } = useRsaEncryptionConfigStore.getState();
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    setRsaEncryptionConfig(rsaEncryptionConfig);
  }
  useDxaRequestHeaderStore.getState().setSessionNonce('');
}
