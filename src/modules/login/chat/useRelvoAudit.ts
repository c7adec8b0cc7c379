import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { DXA_API_PATHS } from '../api';

type RelvoAuditEvent =
  | [eventType: 'chat_init', eventStatus: 'success' | 'failure']
  | [eventType: 'change_language', eventStatus: 'language changed']
  | [eventType: 'chat_open' | 'chat_closed'];

interface RelvoAuditRequest {
  deviceId: string;
  eventType: string;
  eventStatus?: string;
  eventDetails: { language: string };
}

/** Reports to the back end what happens to the chat. Nobody waits for it, and it never rejects. */
export function useRelvoAudit() {
  const { mutateAsync } = useDxaMutation<unknown, RelvoAuditRequest>({
    endpoint: DXA_API_PATHS.MOXTRA_AUDIT,
  });

  const sendAuditEvent = async (...[eventType, eventStatus]: RelvoAuditEvent): Promise<void> => {
    const { language } = useDxaRequestHeaderStore.getState().getRequestHeader();
    try {
      await mutateAsync({ deviceId: '', eventType, eventStatus, eventDetails: { language } });
    } catch (error) {
      if (error instanceof StaleSessionError) return;
      console.error(`[relvo] Failed to send Moxtra audit event "${eventType}":`, describeFailure(error));
    }
  };

  return { sendAuditEvent };
}
