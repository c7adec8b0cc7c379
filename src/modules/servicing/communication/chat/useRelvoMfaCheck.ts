import { useNavigate } from 'react-router';
import { BASE_PATH } from '@/modules/shared/api';
import { useRelvoAndC2ChatContext } from '@/modules/shared/communication/useRelvoAndC2ChatContext';
import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { useMoxtraSdk } from '@/services/bridge/useMoxtraSdk';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { APP_SCHEME } from '@/services/navigation/universalLink';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { isFields } from '@/services/unknownValues';
import { SERVICING_API_PATHS } from '../../api';
import { useChannelError } from '../useChannelError';
import { RELVO_ERROR_TEXTS } from './useRelvoSession';

/** A record of the chat, or its JSON text; fails for anything else. */
function readFields(given: unknown): (name: string) => string {
  const record = typeof given === 'string' ? JSON.parse(given) : given;
  if (!isFields(record)) throw new Error('The chat sent no record');
  return (name) => String(record[name] ?? '');
}

/** Opens a transaction of the chat in the wealth system. */
function useRelvoTransactionLink() {
  const { goto } = useRouterDirection(useNavigate());
  const goToRelvoTransaction = (field: ReturnType<typeof readFields>): void => {
    const query = new URLSearchParams({
      targetSystem: 'QUILLMERE',
      targetFunction: 'RMA',
      req_TrxnId: field('txn_id'),
      req_TrxnType: field('transaction_type'),
      req_OrderNo: field('ext_ref_id'),
    });
    goto(`${APP_SCHEME}landing/common/sso?${query}`);
  };
  return { goToRelvoTransaction };
}

/** Answers the chat when it asks for a second factor. Only a request that names no transaction of its own is checked. */
export function useRelvoMfaCheck() {
  const { getPath } = useApiPath();
  const loading = useLoading();
  const chat = useMoxtraSdk();
  const { getIsRelvoMfaEnabled } = useRelvoAndC2ChatContext();
  const { goToRelvoTransaction } = useRelvoTransactionLink();
  const { reportFailure } = useChannelError(RELVO_ERROR_TEXTS);
  const { mutateAsync: accept, isLoading } = useRestPost<
    { success?: boolean } | undefined,
    { transactionId: string; transactionType: string }
  >({ endpoint: getPath(BASE_PATH.SECURITY, SERVICING_API_PATHS.RELVO_MFA_CHECK) }, { onError: () => {} });

  const approve = () => untilSessionEnds(chat.set2FAStatus(true));

  const answer = async (payload: unknown): Promise<unknown> => {
    if (!getIsRelvoMfaEnabled()) return approve();
    const field = readFields(payload);
    const [binder, transactionId] = [field('binder_id'), field('request_id')];
    const hasNoBinder = binder === '' || binder === '{}';
    if (hasNoBinder && !transactionId) return approve();

    if (!hasNoBinder && binder !== '(null)') {
      const transaction = readFields(binder);
      await approve();
      await untilSessionEnds(chat.hide());
      return goToRelvoTransaction(transaction);
    }
    if (!transactionId) return undefined;

    await untilSessionEnds(chat.hide());
    loading.show();
    const { data } = (await accept({ transactionId, transactionType: field('transaction_type') })).data;
    if (data?.success === true) await approve();
    else console.error('The transaction of the chat was not accepted.');
    return chat.showLastView();
  };

  const showChat = async (): Promise<void> => {
    try {
      await chat.show();
    } catch (error) {
      console.error('[SDK Error] Moxtra SDK Error', describeFailure(error));
    }
  };

  const checkMfaStatus = async (payload: unknown): Promise<void> => {
    const session = getSessionNumber();
    const returnToChat = () => isCurrentSession(session) && showChat();
    try {
      await answer(payload);
    } catch (error) {
      // Without a value it is a second factor that the client cancelled.
      if (error === undefined) await returnToChat();
      reportFailure('The chat was not answered:', error, returnToChat);
    } finally {
      loading.hide();
    }
  };

  return { isLoading, checkMfaStatus };
}
