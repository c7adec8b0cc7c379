import { toOpenableAddress } from '@/services/bridge/openableAddress';
import { PdfSourceType } from '@/services/bridge/records';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { useApiPath } from '@/services/http/useApiPath';
import { HOLDINGS_API_PATHS, HOLDINGS_BASE_PATH } from '../api';

const PATHS = {
  pdf: HOLDINGS_API_PATHS.cashTransactionHistoryDownloadPDF,
  csv: HOLDINGS_API_PATHS.cashTransactionHistoryDownloadCSV,
};

/** The window follows the address itself; an answer that is an attachment leaves the page as it is. */
function openDownloadLink(url: string): void {
  const href = toOpenableAddress(url);
  if (!href) return;
  const link = Object.assign(document.createElement('a'), { href, rel: 'noopener' });
  document.body.append(link);
  link.click();
  link.remove();
}

async function showInViewer(url: string): Promise<boolean> {
  const viewer = window.zvBridge?.pdfViewer;
  try {
    await viewer?.open({
      type: PdfSourceType.URL,
      url,
      fileName: 'AccountTransactions.pdf',
      headerTitle: 'PDF Preview',
    });
    return Boolean(viewer);
  } catch {
    return false;
  }
}

/** The addresses name neither account nor period: that is for the back end to know. */
export function useTransactionDownload() {
  const { getExpBaseUrl } = useBaseUrl();
  const { getPath } = useApiPath();
  return {
    async download(format: keyof typeof PATHS): Promise<void> {
      const url = getExpBaseUrl() + getPath(HOLDINGS_BASE_PATH.SEE, PATHS[format]);
      if (format === 'pdf' && (await showInViewer(url))) return;
      openDownloadLink(url);
    },
  };
}
