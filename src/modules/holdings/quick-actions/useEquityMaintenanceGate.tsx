/*
 * Stands between a tap on equities trading and the page itself. The client's right to trade is
 * checked first, then the white list, and only those left over wait for the maintenance check. The
 * caller passes in how to open trading, and it is called at most once per tap.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { EquityMaintenanceIllustration } from '@/assets/holdings/EquityMaintenanceIllustration';
import { EquityNotEnabledIllustration } from '@/assets/holdings/EquityNotEnabledIllustration';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { formatMaintenanceNotice } from '@/modules/shared/equities/equityMaintenance';
import { useEquityMaintenance } from '@/modules/shared/equities/useEquityMaintenance';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';

/** Opens trading in equities to clients who may trade, unless it rests. Otherwise a dialog says why not. */
export function useEquityMaintenanceGate() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.equities' });
  const { showGenericDialog } = useGenericDialog();
  const { checkEquityMaintenance } = useEquityMaintenance();
  // Belongs to the latest check under way, so that a newer tap or leaving the page can call it
  // off.
  const waiting = useRef<AbortController>(null);
  // Whoever leaves the page no longer wants to trade.
  useEffect(() => () => waiting.current?.abort(), []);

  const handleEquityTrading = async (openTrading: () => void): Promise<void> => {
    // Read at the moment of the tap rather than subscribed to, so the current rights count and
    // changes to them cause no render.
    const { enableEquityTrade, enableWhiteListUser } = useDxaLoginStore.getState().commonJourneyContext;
    if (!enableEquityTrade) {
      showGenericDialog({
        icon: <EquityNotEnabledIllustration />,
        title: t('enableEquityTitle'),
        content: t('enableEquityContent'),
        actions: [{ label: t('buttonTxtOk'), onClick: () => {} }],
      });
      return;
    }
    // They may trade at any time, so there is nothing to ask.
    if (enableWhiteListUser) {
      openTrading();
      return;
    }

    // Two quick taps would otherwise both go through and open trading or the dialog twice. Now
    // only the last one does.
    waiting.current?.abort();
    const request = new AbortController();
    waiting.current = request;
    const maintenance = await checkEquityMaintenance();
    // The signal is not handed to the check, so aborting does not stop it; its answer is dropped
    // here.
    if (request.signal.aborted) return;
    if (!maintenance.isUnderMaintenance) {
      openTrading();
      return;
    }
    showGenericDialog({
      icon: <EquityMaintenanceIllustration />,
      title: t('maintenance.title'),
      content: formatMaintenanceNotice(maintenance),
      parseTextAsHTML: true,
      actions: [{ label: t('maintenance.ok'), onClick: () => {} }],
    });
  };

  return { handleEquityTrading };
}
