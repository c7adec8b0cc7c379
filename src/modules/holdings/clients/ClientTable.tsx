import { ClientRow } from './ClientRow';
import { type RegisteredClient, toRowKey } from './clientRecords';
import { TableFrame, type TableState } from './TableFrame';

const COLUMNS = {
  'columns.partyDetails': '22%',
  'columns.cifNumbers': '15%',
  'columns.timeStamp': '18%',
  'columns.subscriptions': '24%',
  'columns.status': '21%',
};

export function ClientTable({ clients, ...state }: TableState & { clients: readonly RegisteredClient[] }) {
  return (
    <TableFrame {...state} columns={COLUMNS}>
      {clients.map((client, place) => (
        <ClientRow key={toRowKey(client, place)} client={client} />
      ))}
    </TableFrame>
  );
}
