import { useTranslation } from 'react-i18next';
import { isPhoneChatReady, setUpPhoneChat } from '@/modules/shared/communication/phoneChat';
import { useGetRelvoToken } from '@/modules/shared/communication/useGetRelvoToken';
import { useRelvoAndC2ChatContext } from '@/modules/shared/communication/useRelvoAndC2ChatContext';
import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { useMoxtraSdk } from '@/services/bridge/useMoxtraSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { isCalledOff, useChannelError } from '../useChannelError';
import { useRelvoRetry } from './useRelvoRetry';
import { useRelvoTnC } from './useRelvoTnC';

export const RELVO_ERROR_TEXTS = 'shared-modules.relvo.generic-error';

/** The chat with the relationship manager, in the phone app's own view. */
export function useRelvoSession() {
  const { t } = useTranslation(undefined, { keyPrefix: RELVO_ERROR_TEXTS });
  const loading = useLoading();
  const chat = useMoxtraSdk();
  const { run } = useOneAtATime();
  const { showErrorDialog, reportFailure } = useChannelError(RELVO_ERROR_TEXTS);
  const { getRelvoContext, getCustomerEbid } = useRelvoAndC2ChatContext();
  const { getRmToken } = useGetRelvoToken();
  const { isUserAgreedTnC } = useRelvoTnC();
  const { isRetryAllowed, incrementRetryCount } = useRelvoRetry();

  const isInitialised = async (): Promise<boolean> => {
    try {
      return await isPhoneChatReady();
    } catch (error) {
      console.error('[SDK Error] Moxtra SDK Error', describeFailure(error));
      return false;
    }
  };

  const fetchToken = async (): Promise<void> => {
    try {
      if (!(await untilSessionEnds(getRmToken()))) throw new Error('The answer holds no token');
    } catch (error) {
      if (!isCalledOff(error)) incrementRetryCount();
      throw error;
    }
  };

  const connect = async (): Promise<void> => {
    if (!getRelvoContext().accessToken) await fetchToken();
    else if (await untilSessionEnds(isInitialised())) return;
    await setUpPhoneChat(getRelvoContext());
    if (!getCustomerEbid()) throw new Error('The client has no id for the chat');
  };

  /** Ends in the chat or in one error dialog, unless the client declines its terms or his session ends. */
  const initRelvoSDKWithTncCheck = () =>
    run(async () => {
      if (!isRetryAllowed()) return showErrorDialog();
      loading.show(t('loading'));
      try {
        if (!(await isUserAgreedTnC())) return;
        await connect();
        await untilSessionEnds(chat.show());
      } catch (error) {
        reportFailure('The chat was not started:', error);
      } finally {
        loading.hide();
      }
    });

  return { initRelvoSDKWithTncCheck };
}
