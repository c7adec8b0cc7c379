import { useLayoutEffect, useRef } from 'react';
import { useOverlayFocus } from '@/design-system/overlay/useOverlayFocus';
import { useOverlayRegistration } from '@/design-system/overlay/useOverlayRegistration';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';

const close = () => usePaymentHistoryStore.getState().setIsTransactionDetailOpen(false);

/** While it is open, the sheet holds the focus and the shell's bars are hidden. It closes when the landing goes. */
export function useReceiptSheet() {
  const isOpen = usePaymentHistoryStore((state) => state.isTransactionDetailOpen);
  const emit = useEmitEvent();
  const sheetRef = useRef<HTMLDivElement>(null);
  const contentRef = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    // The page before may have left them hidden.
    emit(AppEvent.showTopBar);
    emit(AppEvent.showBottomBar);
    return close;
  }, [emit]);
  useHideShellBars(isOpen);
  useOverlayRegistration(isOpen, sheetRef);
  useOverlayFocus({ isOpen, isRendered: true, backdropRef: sheetRef, panelRef: sheetRef, onEscape: close });

  useLayoutEffect(() => {
    if (!isOpen && contentRef.current) contentRef.current.scrollTop = 0;
  }, [isOpen]);

  return { isOpen, close, sheetRef, contentRef };
}
