import { useEffect, useEffectEvent, useRef } from 'react';
import { useSearchParams } from 'react-router';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import type { LoginAttempt } from '../attempt/useLoginAttempt';
import { useDxaInitRmLogin } from '../log-in/useDxaInitRmLogin';
import { useDxaRmSsoLogin } from '../log-in/useDxaRmSsoLogin';
import { usePostPasswordFlow } from '../log-in/usePostPasswordFlow';
import { useRmSsoCheck } from '../log-in/useRmSsoCheck';
import { useIsRmLoginPath } from '../platform/useIsRmLoginPath';
import { takeSignOnOut } from './takeSignOnOut';

/**
 * Relationship managers log in through the bank's directory. Their page sends them there when it opens, and the
 * directory sends them back with their user id.
 */
export function useManagerSignOn(attempt: LoginAttempt) {
  const { setLoading, begin, whileOpen, resetAttempt, profileSessionId } = attempt;
  const { runPostPasswordFlow } = usePostPasswordFlow(attempt);
  const isNative = useIsNativeApp();
  const isManagerPage = useIsRmLoginPath();
  const uid = useSearchParams()[0].get('uid') ?? '';
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { executeInitRMLogin } = useDxaInitRmLogin({});
  const { executeRmSsoLogin } = useDxaRmSsoLogin({});
  const { ensureRmSsoAuthenticated, redirectToRmSignOn } = useRmSsoCheck();

  const logInSignedOn = async (): Promise<void> => {
    takeSignOnOut();
    try {
      begin();
      await whileOpen(executeInitRMLogin());
      // Not before: this begins with the page, whose profiler is set up only then.
      const tmxSessionId = await whileOpen(profileSessionId());
      const response = await executeRmSsoLogin({
        userId: uid,
        userType: 'SSO',
        securityNonce: getRsaEncryptionConfig().nonce,
        password: '',
        tmxSessionId,
        newUI: true,
      });
      await runPostPasswordFlow(response);
    } catch {
      resetAttempt();
    }
  };

  /** Runs `goOn` for a manager who has signed on. Anybody else is on his way to the directory, behind the overlay. */
  const checkSignOn = async (goOn: () => void): Promise<void> => {
    setLoading(true);
    try {
      if (await ensureRmSsoAuthenticated()) goOn();
    } catch {
      setLoading(false);
    }
  };

  const openedFor = useRef<string>(undefined);
  const open = useEffectEvent(() => {
    if (openedFor.current === uid) return;
    openedFor.current = uid;
    if (uid) void logInSignedOn();
    else if (!isNative) void checkSignOn(() => setLoading(false));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another user id begins another log-in
  useEffect(() => {
    if (isManagerPage) open();
  }, [isManagerPage, uid]);

  return { signOn: () => void checkSignOn(redirectToRmSignOn) };
}
