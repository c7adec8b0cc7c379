/*
 * Gives its caller a function that opens a dialog about the module recorded as under maintenance,
 * with default texts where the record has none.
 */
import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useModuleMaintenance } from '@/services/navigation/useModuleMaintenance';

const TEXTS = 'shared-modules.system-info.maintenance';

/** Tells that the module last asked for is closed for a while. */
export function useMaintenanceDialog() {
  const { t } = useTranslation();
  const { showGenericDialog } = useGenericDialog();
  const { getMaintenanceModule } = useModuleMaintenance();

  const showMaintenanceDialog = (): void => {
    // Looked up at each call, so the dialog reflects the latest record. With no record, or with
    // empty strings in it, title and message both fall back to the defaults.
    const { header, errorDesc } = getMaintenanceModule() ?? {};
    showGenericDialog({
      icon: <CoinBell aria-hidden />,
      title: header || t(`${TEXTS}.default-title`),
      content: errorDesc || t(`${TEXTS}.default-message`),
      actions: [{ label: t(`${TEXTS}.close`), onClick: () => {} }],
    });
  };
  return { showMaintenanceDialog };
}
