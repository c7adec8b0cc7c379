import { useLayoutEffect } from 'react';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';

/** For what takes the whole view: the shell's bars are hidden while it is open. */
export function useHideShellBars(isOpen = true): void {
  const emit = useEmitEvent();
  useLayoutEffect(() => {
    if (!isOpen) return;
    emit(AppEvent.hideTopBar);
    emit(AppEvent.hideBottomBar);
    return () => {
      emit(AppEvent.showTopBar);
      emit(AppEvent.showBottomBar);
    };
  }, [isOpen, emit]);
}
