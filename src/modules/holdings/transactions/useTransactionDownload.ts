import { PdfSourceType } from '@/services/bridge/records';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { useApiPath } from '@/services/http/useApiPath';
import { HOLDINGS_API_PATHS, HOLDINGS_BASE_PATH } from '../api';

const PATHS = {
  pdf: HOLDINGS_API_PATHS.cashTransactionHistoryDownloadPDF,
  csv: HOLDINGS_API_PATHS.cashTransactionHistoryDownloadCSV,
};

/** The addresses name neither account nor period: that is for the back end to know. */
export function useTransactionDownload() {
  const { getExpBaseUrl } = useBaseUrl();
  const { getPath } = useApiPath();
  const browser = useBrowser();
  return {
    async download(format: keyof typeof PATHS): Promise<void> {
      const url = getExpBaseUrl() + getPath(HOLDINGS_BASE_PATH.SEE, PATHS[format]);
      const viewer = format === 'pdf' ? window.zvBridge?.pdfViewer : undefined;
      // A window of its own, since an answer that is no file would take the place of the bank. It opens within the press.
      if (!viewer) return browser.open(url);
      try {
        await viewer.open({
          type: PdfSourceType.URL,
          url,
          fileName: 'AccountTransactions.pdf',
          headerTitle: 'PDF Preview',
        });
      } catch {
        browser.open(url);
      }
    },
  };
}
