/*
 * Shows a product page in the phone app's web view and turns what comes back into one of four
 * outcomes. `showModal` guards against a second modal and against late answers, and `ask` makes
 * the actual call. Following the button's link is left to the caller, which passes it to
 * `followLink` after "applied". Each use of the hook has its own guard.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { WebviewModalButtonStyle, type WebviewModalOptions } from '@/services/bridge/records';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useWebviewModalSdk } from '@/services/bridge/useWebviewModalSdk';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useLatestRequest } from '@/services/session/latestRequest';
import { isAppLink } from '../common/appLink';
import { BLANK_TITLE, type ProductPage } from './productPage';

/**
 * Sent along with the button and compared with the modal's result, so both sides must use this
 * same value.
 */
const APPLY_RESULT = 'BUTTON_APPLY_NOW';

interface ModalExtras extends Pick<WebviewModalOptions, 'currentCategory' | 'currentSubCategory'> {
  /** Tells the phone app where the button leads. */
  target?: string | undefined;
}

/** "dropped": the modal was up already, or the page or session that asked has ended. */
type ModalOutcome = 'applied' | 'closed' | 'unavailable' | 'dropped';

/** A product page in the phone app's own web view, and the way on from its button. */
export function useProductModal() {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const { open } = useBrowser();
  const webviewModal = useWebviewModalSdk();
  const request = useLatestRequest();
  // A ref and not state, because a second tap can come before the next render and must already see
  // it.
  const isUp = useRef(false);

  const getApplyLabel = ({ ctaLabel }: ProductPage) => ctaLabel || t('pages.product-detail.apply-now');

  // An empty label or title falls back just as a missing one does, hence `||` and not `??`.
  const ask = async (page: ProductPage, { target, ...categories }: ModalExtras): Promise<ModalOutcome> => {
    const button = {
      label: getApplyLabel(page),
      style: WebviewModalButtonStyle.PRIMARY,
      result: APPLY_RESULT,
    };
    try {
      // The `target` key is left out altogether when no target was given.
      const result = await webviewModal.show({
        url: page.pdpUrl ?? '',
        title: page.pdpTitle || BLANK_TITLE,
        buttons: [target === undefined ? button : { ...button, target }],
        ...categories,
      });
      // Any result other than the button's own counts as closed.
      return result === APPLY_RESULT ? 'applied' : 'closed';
    } catch {
      // A rejected call becomes an outcome, so `showModal` gets past its wait and can lower `isUp`
      // again. Otherwise one failure would block later modals.
      return 'unavailable';
    }
  };

  const showModal = async (page: ProductPage, extras: ModalExtras = {}): Promise<ModalOutcome> => {
    if (isUp.current) return 'dropped';
    isUp.current = true;
    const isWanted = request.begin();
    const outcome = await ask(page, extras);
    isUp.current = false;
    // The answer may arrive after the request has lost its validity. It is then dropped, so the
    // caller neither navigates nor reports.
    return isWanted() ? outcome : 'dropped';
  };

  // App links go through the router and others to the browser. A missing or empty link does
  // nothing.
  const followLink = (link: string | undefined): void => {
    if (!link) return;
    if (isAppLink(link)) goto(link);
    else open(link);
  };

  return { showModal, getApplyLabel, followLink };
}
