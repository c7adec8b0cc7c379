import {
  forgetUser,
  getWelcomeMessage,
  readIdOrStartAnew,
  rememberUser,
} from '@/modules/shared/log-in/rememberedUser';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useUserContext } from '@/services/session/useUserContext';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaWelcomeMessage } from './useDxaWelcomeMessage';

/** The user whom this device remembers. */
export function useDxaUserInfo() {
  const { getUserCommonContext } = useUserContext();
  const { generateWelcomeMessage } = useDxaWelcomeMessage();
  const { handleUnauthenticatedRedirect } = useDxaRedirect();
  const isOpen = useIsOpen();

  /** Remembers the client who has just logged in, when he allows it. Never rejects. */
  const setUserInfo = async (): Promise<void> => {
    const { rememberMe, setReturningCustomer } = useDxaLoginStore.getState();
    const { userId } = getUserCommonContext();
    const message = generateWelcomeMessage();
    if (!rememberMe || !userId || !message) return;
    await rememberUser(userId, message);
    setReturningCustomer();
  };

  const removeUserInfo = (): void => {
    forgetUser();
    useDxaLoginStore.getState().setReturningCustomer();
  };

  /** Without a readable id the user is forgotten and the log-in starts anew, with a field for it. */
  const getUserId = () =>
    readIdOrStartAnew(() => {
      if (!isOpen()) return;
      handleUnauthenticatedRedirect();
      removeUserInfo();
    });

  return { setUserInfo, getUserId, removeUserInfo, getWelcomeMessage };
}
