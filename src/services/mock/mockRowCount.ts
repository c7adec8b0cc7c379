import { getUrlParam } from '@/services/environment/urlParams';

/** The address parameter `mockRows` makes the long lists that long: transactions, instruments, clients, payments, advices. */
export const mockRowCount = Number(getUrlParam('mockRows')) || undefined;
