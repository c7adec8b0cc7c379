import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import styles from './ErrorInfo.module.css';

interface ErrorInfoProps {
  errorMsg?: string;
  /** For the log: the screen that shows it. */
  errorSource: string;
  /** The key of the text that stands in for an empty message, in the texts of the module that draws it. */
  commonErrorKey?: string;
  /** Offers to try again. */
  onRetry?: () => void;
}

/** Stands where a list would be that could not be had. */
export function ErrorInfo({
  errorMsg = '',
  errorSource,
  commonErrorKey = 'common.commonErrorMsg',
  onRetry,
}: ErrorInfoProps) {
  const { t } = useTranslation();
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  useEffect(
    () => reportLog('ErrorInfo Component - render', { errorMsg, errorSource }, LogLevel.ERROR),
    [reportLog, errorMsg, errorSource],
  );
  return (
    <FailureNotice
      className={styles.errorInfoWrapper}
      message={errorMsg || t(commonErrorKey)}
      onRetry={onRetry}
    />
  );
}
