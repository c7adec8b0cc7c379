import { memo, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';

interface HoldingsErrorInfoProps {
  /** In place of the module's general message. */
  errorMsg?: string;
  /** For the log: which section failed. */
  errorSource?: string;
  /** Offers to try again. */
  onRetry?: () => void;
}

/** Stands where a section's content would be that could not be had. */
export const HoldingsErrorInfo = memo(function HoldingsErrorInfo({
  errorMsg,
  errorSource,
  onRetry,
}: HoldingsErrorInfoProps) {
  const { t } = useTranslation();
  const { reportLog } = useHoldingsReportLog();
  useEffect(
    () => reportLog('ErrorInfo Component - render', { errorMsg, errorSource }),
    [reportLog, errorMsg, errorSource],
  );
  return <FailureNotice message={errorMsg || t('pages.common.commonErrorMsg')} onRetry={onRetry} />;
});
