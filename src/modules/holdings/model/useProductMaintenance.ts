import { useCallback } from 'react';
import { useMaintenanceStore } from '@/services/navigation/useMaintenanceStore';
import { SharedRoutePath, useModuleMaintenance } from '@/services/navigation/useModuleMaintenance';
import { ProductGroup } from './ProductGroup';

/** Tells which groups are closed for maintenance now. Only the investments ever are. */
export function useProductMaintenance() {
  // The list may arrive after the home has been drawn.
  useMaintenanceStore((state) => state.maintenanceList);
  const { checkMaintenance } = useModuleMaintenance();
  const isProductInMaintenance = useCallback(
    (group: string) =>
      group === ProductGroup.INVEST && checkMaintenance(SharedRoutePath.HOLDINGS_SECTION_INVEST, false),
    [checkMaintenance],
  );
  return { isProductInMaintenance };
}
