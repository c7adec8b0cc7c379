import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { ActivitiesLoadingOverlay } from '../common/ActivitiesLoadingOverlay';
import { DesktopPopup } from '../common/DesktopPopup';
import { ErrorInfo } from '../common/ErrorInfo';
import styles from './PdfDialog.module.css';

const PdfPreview = lazyPage(async () => (await import('./PdfPreview')).PdfPreview);

interface PdfDialogProps {
  /** The dialog is open while there is one. */
  pdfUrl: string | undefined;
  onClose: () => void;
}

/** Shows a document in a browser. */
export function PdfDialog({ pdfUrl, onClose }: PdfDialogProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.components.pdf' });
  // The document stays while the dialog fades.
  const [shown, setShown] = useState(pdfUrl);
  if (pdfUrl && pdfUrl !== shown) setShown(pdfUrl);
  return (
    <DesktopPopup
      isOpen={Boolean(pdfUrl)}
      className={styles.dialog}
      dialogAriaLabel={t('title')}
      closeAriaLabel={t('close')}
      onClose={onClose}
    >
      <div className={styles.area}>
        {shown && (
          <RetryBoundary
            key={shown}
            module={ModuleName.PAYMENT}
            waiting={<ActivitiesLoadingOverlay className={styles.loading} />}
            renderFailure={(retry) => <ErrorInfo errorSource="PdfDialog" onRetry={retry} />}
          >
            <PdfPreview url={shown} />
          </RetryBoundary>
        )}
      </div>
    </DesktopPopup>
  );
}
