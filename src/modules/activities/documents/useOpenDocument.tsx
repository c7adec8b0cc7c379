import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { LogLevel, PdfSourceType } from '@/services/bridge/records';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { ModuleName } from '@/services/configuration/moduleName';
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { useReportLog } from '@/services/reporting/useReportLog';
import { useLatestRequest } from '@/services/session/latestRequest';

/** One copy of a statement or an advice. */
interface DocumentCopy {
  basePath: string;
  operationPath: string;
  fromSourceIndex: number | null | undefined;
  language: 'en' | 'cn' | 'scn';
  date: string | null | undefined;
  name: string | null | undefined;
}

export type OpenDocument = (copy: DocumentCopy) => void;

/** The one way to a document: the phone app's viewer inside the app, in a browser whatever takes the address. */
export function useOpenDocument(onOpenDesktopPdf: (url: string) => void): OpenDocument {
  const { t } = useTranslation();
  const { getExpBaseUrl } = useBaseUrl();
  const { getPath } = useApiPath();
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const { showGenericDialog } = useGenericDialog();
  const isNativeApp = useIsNativeApp();
  const request = useLatestRequest();

  const openInViewer = async (url: string, name: string) => {
    const isWanted = request.begin();
    try {
      const viewer = window.zvBridge?.pdfViewer;
      if (!viewer) throw new Error('The phone app has no PDF viewer');
      await viewer.open({ type: PdfSourceType.URL, url, fileName: name, headerTitle: name });
    } catch (error) {
      reportLog('PDF viewer - open failed', { error: describeFailure(error) }, LogLevel.ERROR);
      if (!isWanted()) return;
      showGenericDialog({
        icon: <CommonError aria-hidden />,
        content: t('common.commonErrorMsg'),
        actions: [{ type: 'overlayPrimary', label: t('pages.landing.tab.filters.ok'), onClick: () => {} }],
      });
    }
  };

  return ({ basePath, operationPath, fromSourceIndex, language, date, name }) => {
    const query = new URLSearchParams({
      rand: String(Date.now()),
      fromSourceIndex: String(fromSourceIndex ?? ''),
      language,
    });
    // Apart from the others, so that a blank becomes "%20" and not "+".
    const url = `${getExpBaseUrl()}${getPath(basePath, operationPath)}?${query}&date=${encodeURIComponent(date ?? '')}`;
    if (isNativeApp) void openInViewer(url, name ?? '');
    else onOpenDesktopPdf(url);
  };
}
