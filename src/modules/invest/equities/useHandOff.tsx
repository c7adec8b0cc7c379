import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate } from 'react-router';
import { DxaSadFaceIllustration } from '@/assets/login/DxaSadFaceIllustration';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { isIOSOrAndroidApp } from '@/services/bridge/hostKind';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { toDxaLanguageCode } from '@/services/private-bank/languageCodes';
import { useLatestRequest } from '@/services/session/latestRequest';
import noticeStyles from '../common/notice.module.css';
import type { PortfolioEntry } from './portfolios';
import { buildInjectionScript, postInOwnWindow, readSignOnForm } from './signOnForm';
import { useEquitiesTradingNavigation } from './useEquitiesTradingNavigation';
import { useGetSSOToken } from './useGetSSOToken';
import { useTradingSiteVisit } from './useTradingSiteVisit';

/** After "failed" the client may choose again. */
type Step = 'choosing' | 'handingOff' | 'failed' | 'left';

/** Hands the client to the trading site: once, for the portfolio tapped, and not after he has left. */
export function useHandOff() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.equities' });
  const navigate = useNavigate();
  const { handleHomeRedirect } = useEquitiesTradingNavigation();
  const cameByQuickLink = String(useLocation().state?.navigationType).toLowerCase() === 'quicklinks';
  const isDesktop = useIsDesktop();
  const { showGenericDialog } = useGenericDialog();
  const request = useLatestRequest();
  const [step, setStep] = useState<Step>('choosing');
  // The sheet can still be tapped while it slides away.
  const isBusy = useRef(false);
  const hasDialogSpoken = useRef(false);

  const moveTo = (next: Step) => {
    isBusy.current = next === 'handingOff' || next === 'left';
    setStep(next);
  };
  const leave = (to?: string) => {
    request.reset();
    moveTo('left');
    if (to) navigate(to, { replace: true });
    else handleHomeRedirect();
  };

  const { executeGetSSOToken } = useGetSSOToken(() => {
    hasDialogSpoken.current = true;
  });
  const { openTradingSite } = useTradingSiteVisit({
    onReturn: () => leave(cameByQuickLink ? '/landing' : undefined),
    onLogOut: () => leave('/logout'),
  });

  /** In the application's queue, since this screen goes in the same step. */
  const showRefusal = () =>
    showGenericDialog({
      icon: <DxaSadFaceIllustration aria-hidden />,
      title: t('errorMsg'),
      content: t('tryAgain'),
      dialogClassName: noticeStyles.refusal,
      actions: [{ label: t('buttonTxtOk'), onClick: () => {} }],
    });

  const handOff = async ({ id }: PortfolioEntry): Promise<void> => {
    if (isBusy.current) return;
    moveTo('handingOff');
    hasDialogSpoken.current = false;
    const isWanted = request.begin();
    const source = isIOSOrAndroidApp() ? 'Mobile' : 'Web';
    const language = toDxaLanguageCode(useLocaleStore.getState().getLocale());
    try {
      const answer = await executeGetSSOToken({ portfolio: id, language, source });
      if (!isWanted()) return;
      if (answer?.statusDesc) {
        leave();
        showRefusal();
        return;
      }
      const form = readSignOnForm(answer);
      if (!form) moveTo('failed');
      else if (isDesktop) postInOwnWindow(form);
      else await openTradingSite(buildInjectionScript({ ...form, fields: { source, ...form.fields } }));
    } catch (error) {
      if (!isWanted()) return;
      console.error('[EquitiesTrading] Failed to open equity IAB:', describeFailure(error));
      moveTo(hasDialogSpoken.current ? 'choosing' : 'failed');
    }
  };

  return { step, handOff, close: () => leave() };
}
