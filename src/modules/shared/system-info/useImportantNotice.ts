import { useSystemInfoStore } from './useSystemInfoStore';

const { getImportantNoticeInfo } = useSystemInfoStore.getState();
const operations = { getImportantNoticeInfo };

/** The notice to show before log-in, as the file of system information last gave it. */
export const useImportantNotice = () => operations;
