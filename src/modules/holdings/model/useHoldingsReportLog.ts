import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';

/** The module's remote log. */
export function useHoldingsReportLog() {
  return useReportLog(ModuleName.HOLDINGS, 'dxo-holdings');
}
