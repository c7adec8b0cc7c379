import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MessageType } from '@/design-system/toast/MessageBox';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { toRowKey, type UnregisteredClient } from './clientRecords';
import { RegistrationSuccessToast } from './RegistrationSuccessToast';
import { SendRegistrationDialog } from './SendRegistrationDialog';
import { TableFrame, type TableState } from './TableFrame';
import { UnregisteredClientRow } from './UnregisteredClientRow';

const COLUMNS = {
  'unregisteredColumns.partyDetails': '28%',
  'unregisteredColumns.cifNumbers': '18%',
  'unregisteredColumns.accountStatus': '22%',
  'unregisteredColumns.actions': '32%',
};

interface UnregisteredClientTableProps extends TableState {
  clients: readonly UnregisteredClient[];
  /** Tells whether the link was sent. */
  onSendRegistration: (client: UnregisteredClient) => Promise<boolean>;
}

export function UnregisteredClientTable({
  clients,
  onSendRegistration,
  ...state
}: UnregisteredClientTableProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement.sendRegistrationDialog' });
  const [awaiting, setAwaiting] = useState<UnregisteredClient>();
  const { isRunning: isSubmitting, run } = useOneAtATime();
  const [toast, setToast] = useState<MessageType>();
  const dismissToast = useCallback(() => setToast(undefined), []);

  const send = async () => {
    if (!awaiting) return;
    // The last client's outcome must not be read as this one's.
    dismissToast();
    setToast((await onSendRegistration(awaiting)) ? 'success' : 'error');
    setAwaiting(undefined);
  };

  return (
    <>
      <TableFrame {...state} columns={COLUMNS}>
        {clients.map((client, place) => (
          <UnregisteredClientRow
            key={toRowKey(client, place)}
            client={client}
            onSendRegistration={setAwaiting}
          />
        ))}
      </TableFrame>
      <SendRegistrationDialog
        isOpen={awaiting !== undefined}
        isSubmitting={isSubmitting}
        onClose={() => setAwaiting(undefined)}
        onAgreeAndProceed={() => run(send)}
      />
      {toast && (
        <RegistrationSuccessToast
          type={toast}
          message={t(toast === 'success' ? 'successMessage' : 'failureMessage')}
          onDismiss={dismissToast}
        />
      )}
    </>
  );
}
