import {
  forgetUser,
  getWelcomeMessage,
  readIdOrStartAnew,
  readRememberedId,
  rememberUser,
} from '@/modules/shared/log-in/rememberedUser';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useUserContext } from '@/services/session/useUserContext';
import { useLoginStore } from '../stores/useLoginStore';
import { useRedirect } from '../useRedirect';
import { useWelcomeMessage } from './useWelcomeMessage';

async function isRememberedAs(userId: string, message: string): Promise<boolean> {
  if (!useLoginStore.getState().returningCustomer) return false;
  const isSameMessage = encodeURIComponent(await getWelcomeMessage()) === message;
  return isSameMessage && userId === (await readRememberedId().catch(() => undefined));
}

function removeUserInfo(): void {
  forgetUser();
  useLoginStore.getState().setReturningCustomer();
}

/** The user whom this device remembers. No operation rejects. */
export function useUserInfo() {
  const { getUserCommonContext } = useUserContext();
  const { generateWelcomeMessage } = useWelcomeMessage();
  const { handleUnauthenticatedRedirect } = useRedirect();

  /** Remembers the client who has just logged in; unless the caller decides, only when he allows it. */
  const setUserInfo = async (remember = useLoginStore.getState().rememberMe): Promise<void> => {
    const session = getSessionNumber();
    const { userId } = getUserCommonContext();
    const message = generateWelcomeMessage();
    if (!remember || !userId || !message) return;
    if ((await isRememberedAs(userId, message)) || !isCurrentSession(session)) return;
    await rememberUser(userId, message);
    useLoginStore.getState().setReturningCustomer();
  };

  /** Without a readable id the user is forgotten and the log-in starts anew. */
  const getUserId = () =>
    readIdOrStartAnew(() => {
      handleUnauthenticatedRedirect();
      removeUserInfo();
    });

  return { setUserInfo, getUserId, removeUserInfo, getWelcomeMessage };
}
