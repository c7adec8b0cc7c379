/*
 * Holds the state of the product sheet and decides between it and the phone app's modal. Requests
 * come in through `showDrawer`, directly, from a window message or from the page's address at
 * mount. The modal is tried first, and the sheet gets the page only if the modal is unavailable.
 * Applying and closing both end in `close`, which resets the shared state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getFrameOrigin } from '@/design-system/frame/frameAddress';
import { toWebAddress } from '@/services/bridge/openableAddress';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import type { DiscoverAnalyticsInput } from '../analytics/discoverEvents';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import { useDiscoverPageAddress } from '../common/useDiscoverPageAddress';
import { drawerMessageSchema, MethodType } from './drawerMessages';
import { isBanksOwnPage } from './isBanksOwnPage';
import { parseProductDetailParams } from './parseProductDetailParams';
import type { ProductPage } from './productPage';
import { useProductModal } from './useProductModal';

/** Which product page is open, whether a caller, a message or the page's address asked for it. */
export function useDiscoverDrawer() {
  const iframeUrl = useDiscoverPageAddress();
  const emit = useEmitEvent();
  const report = useDiscoverAnalyticsEventHandler();
  const { showModal, getApplyLabel, followLink } = useProductModal();
  const [isOpen, setIsOpen] = useState(false);
  /** What the sheet shows; nothing while the phone app's modal does. */
  const [sheetPage, setSheetPage] = useState<ProductPage>();
  // The latest analytics record received by message. It is kept so that a later application can be
  // reported for the same product, and cleared on closing so that it is not used for the next one.
  const lastRecord = useRef<DiscoverAnalyticsInput>(undefined);

  // The cleanup brings the top bar back on closing and also when the component unmounts while a
  // page is open.
  useEffect(() => {
    if (!isOpen) return;
    emit(AppEvent.hideTopBar);
    return () => {
      emit(AppEvent.showTopBar);
    };
  }, [isOpen, emit]);

  const close = () => {
    lastRecord.current = undefined;
    setSheetPage(undefined);
    setIsOpen(false);
  };

  // The report has to come before `close`, which clears the record it is made from.
  const apply = ({ ssoUrl }: ProductPage) => {
    if (lastRecord.current) report(lastRecord.current, true);
    followLink(ssoUrl);
    close();
  };

  const showDrawer = async (page: ProductPage): Promise<void> => {
    if (!toWebAddress(page.pdpUrl)) return;
    // Set before the wait, so the top bar is hidden behind the modal as well as behind the sheet.
    setIsOpen(true);
    // "dropped" has no branch: when a modal was up already, the call that opened it settles the
    // state.
    const outcome = await showModal(page);
    if (outcome === 'unavailable') setSheetPage(page);
    else if (outcome === 'applied') apply(page);
    else if (outcome === 'closed') close();
  };

  // An effect event sees the current `iframeUrl` and `sheetPage`, although the listener is added
  // only once.
  const receive = useEffectEvent(({ origin, source, data }: MessageEvent<unknown>) => {
    const origins = [window.location.origin, getFrameOrigin(iframeUrl), getFrameOrigin(sheetPage?.pdpUrl)];
    // Messages that this window posts to itself pass by their source, whatever their origin reads.
    // Others need the origin of this page, of the discover frame or of the page in the sheet.
    if (source !== window && !origins.includes(origin)) return;
    const message = drawerMessageSchema.safeParse(data).data;
    if (message?.type === MethodType.SHOW_PDP_PAGE) {
      void showDrawer(message.data);
    } else if (message) {
      lastRecord.current = message.data;
      report(message.data);
    }
  });

  const showPageOfAddress = useEffectEvent(() => {
    const { productCode, ...page } = parseProductDetailParams();
    // An address with a product code opens nothing here, and one without needs a page and button
    // that `isBanksOwnPage` accepts.
    if (!productCode && isBanksOwnPage(page, iframeUrl)) void showDrawer(page);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    showPageOfAddress();
    return () => window.removeEventListener('message', listener);
  }, []);

  return { sheetPage, showDrawer, getApplyLabel, apply, close };
}
