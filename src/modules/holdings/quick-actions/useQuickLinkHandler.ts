/*
 * Turns a tap on a quick action into one outcome: an error dialog, the language dialog, a gated
 * equity trade, the browser, a route, or nothing. The click is reported first, so it counts even
 * where the branches lead nowhere. The order of those branches matters, as an item may fit several
 * of them.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useBuildAdobeAnalyticsData } from '@/modules/shared/offer-feedback/useBuildAdobeAnalyticsData';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useTracking } from '@/services/tracking/useTracking';
import type { QuickActionHandler, QuickActionItem } from '../model/QuickActionItem';
import { QuickActionKey } from '../model/QuickActionKey';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { useProductDataStore } from '../model/useProductDataStore';
import { isOpenToManagers } from './homeQuickActions';
import { useEquityMaintenanceGate } from './useEquityMaintenanceGate';

/** Does what a tap on a quick action asks for, after reporting it. */
export function useQuickLinkHandler(openLanguageDialog: () => void): QuickActionHandler {
  const { t } = useTranslation();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const setDialogData = useProductDataStore((state) => state.setDialogData);
  const { goto } = useRouterDirection(useNavigate());
  const { open } = useBrowser();
  const { handleEquityTrading } = useEquityMaintenanceGate();
  const reportClick = useClickReport();

  return (item, analyticsId) => {
    reportClick(item, analyticsId);
    const { icon, link } = item;
    // The manager's check stands before the others, so a closed action shows him the error dialog
    // even if it has no link.
    if (isRMUser && !isOpenToManagers(item)) {
      setDialogData({ title: t('pages.rmErrorDialog.title') });
    } else if (icon === QuickActionKey.LanguageSettings) {
      openLanguageDialog();
    } else if (!link) {
      return;
    } else if (icon === QuickActionKey.Equities) {
      // Equities are told apart before the address is looked at, so their link goes to goto
      // whatever its form; whether and when that happens is left to handleEquityTrading.
      void handleEquityTrading(() => goto(link, { state: { navigationType: 'quickLinks' } }));
    } else if (/^https?:\/\//.test(link)) {
      // An absolute web address leaves for the browser, while a path such as /cards stays within
      // the router.
      open(link);
    } else {
      goto(link);
    }
  };
}

/** A tap on an offer is told to the service that chose it, and counted once. */
function useClickReport(): QuickActionHandler {
  const { reportLog } = useHoldingsReportLog();
  const { trackDeduped, trackImmediate } = useTracking();
  const { addFeedbackToQueue } = useOffersFeedback();
  const { buildClickTrackData, buildOffersItemClickTrackData } = useBuildAdobeAnalyticsData();

  return (item: QuickActionItem, analyticsId: string) => {
    if (item.feedback) {
      addFeedbackToQueue(OutcomeValue.CLICKED, item.feedback);
      // The builder yields the leading arguments as a list, and reportLog follows them in the last
      // place.
      trackDeduped(...buildOffersItemClickTrackData(item, analyticsId), reportLog);
    } else {
      trackImmediate(...buildClickTrackData(item, analyticsId), reportLog);
    }
  };
}
