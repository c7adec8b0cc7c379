import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useApiErrorDialog } from '../../common/useApiErrorDialog';

/** A page that has nothing to show says so, and then leads back. */
export function useLeaveWhenEmpty(isEmpty: boolean, leave: () => void): void {
  const { showErrorDialog } = useApiErrorDialog();
  const isOpen = useIsOpen();
  const hasTold = useRef(false);

  const tell = useEffectEvent(() => {
    hasTold.current = true;
    showErrorDialog(undefined, () => isOpen() && leave());
  });
  useEffect(() => {
    if (isEmpty && !hasTold.current) tell();
  }, [isEmpty]);
}
