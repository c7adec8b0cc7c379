import { useTranslation } from 'react-i18next';
import { DxaBellIllustration } from '@/assets/login/DxaBellIllustration';
import { DxaSadFaceIllustration } from '@/assets/login/DxaSadFaceIllustration';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { formatMaintenanceNotice } from '@/modules/shared/equities/equityMaintenance';
import { useEquityMaintenance } from '@/modules/shared/equities/useEquityMaintenance';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useLatestRequest } from '@/services/session/latestRequest';
import noticeStyles from '../common/notice.module.css';
import { useInvestDialog } from '../common/useInvestDialog';
import { useEquitiesTradingNavigation } from '../equities/useEquitiesTradingNavigation';

/** Leads a client who may trade to the gateway, and tells everybody else why not. */
export function useEquitiesEntry() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.equities' });
  const { showDialog, renderDialog } = useInvestDialog();
  const { checkEquityMaintenance } = useEquityMaintenance();
  const { handleEquitiesTradingRedirect, handleHomeRedirect } = useEquitiesTradingNavigation();
  const isWide = useIsDesktopWidth();
  const check = useLatestRequest();

  const showRefusal = (title: string, content?: string, onClick?: () => void) =>
    showDialog({
      icon: <DxaSadFaceIllustration aria-hidden />,
      title,
      content,
      dialogClassName: noticeStyles.notice,
      actions: [{ label: t('buttonTxtOk'), onClick }],
    });

  const openEquities = async (): Promise<void> => {
    const isWanted = check.begin();
    const { isRMUser, commonJourneyContext } = useDxaLoginStore.getState();
    if (isRMUser) return showRefusal(t('rmOnlyFeatureTitle'), undefined, handleHomeRedirect);
    if (!commonJourneyContext.enableEquityTrade)
      return showRefusal(t('enableEquityTitle'), t('enableEquityContent'));

    // Those on the white list may trade at any time, so there is nothing to ask.
    const maintenance = await (commonJourneyContext.enableWhiteListUser
      ? undefined
      : checkEquityMaintenance());
    if (!isWanted()) return;
    if (maintenance?.isUnderMaintenance) {
      showDialog({
        icon: <DxaBellIllustration aria-hidden />,
        title: t('maintenance.title'),
        content: formatMaintenanceNotice(maintenance),
        parseTextAsHTML: true,
        dialogClassName: noticeStyles.notice,
        actions: [{ label: t('maintenance.ok') }],
      });
    } else if (isWide) {
      handleHomeRedirect({ showEquitiesDesktopOverlay: true });
    } else {
      handleEquitiesTradingRedirect();
    }
  };

  return { openEquities, renderDialog };
}
