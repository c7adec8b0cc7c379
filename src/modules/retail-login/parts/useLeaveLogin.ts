import { useNavigate } from 'react-router';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';

/** The back arrow: it empties the form, and takes a client who came to enable biometrics back to where he was. */
export function useLeaveLogin(resetFields: () => void): () => void {
  const { goto, back } = useRouterDirection(useNavigate());
  return () => {
    const { loginPageType, setLoginPageType } = useLoginStore.getState();
    resetFields();
    if (loginPageType === LoginPageType.NORMAL) {
      goto('/pre-login', { state: { transitionDirection: TransitionDirection.Pop } });
    } else {
      setLoginPageType(LoginPageType.NORMAL);
      back();
    }
  };
}
