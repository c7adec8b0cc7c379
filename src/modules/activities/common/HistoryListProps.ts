/** What the landing tells each of its lists about the tab's last load. */
export interface HistoryListProps {
  isError: boolean;
  errorMsg: string;
}
