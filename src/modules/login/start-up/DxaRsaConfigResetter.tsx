import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';

/** Forgets the keys of a log-in with the session that it began. */
export function DxaRsaConfigResetter() {
  const { useSubscribeStatus } = useAuthStatus();
  const { resetRsaEncryptionConfig } = useRsaEncryptionConfig();
  useSubscribeStatus((status) => {
    if (status === AuthStatus.UNAUTHENTICATED) resetRsaEncryptionConfig();
  });
  return null;
}
