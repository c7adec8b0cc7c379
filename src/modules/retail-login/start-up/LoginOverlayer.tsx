/*
 * Draws the module's dialog from the store, so that other code opens it by writing data there and
 * closes it by emptying that data.
 */
import { Dialog } from '@/design-system/dialog/Dialog';
import { LOGIN_PREFIX_CLASS } from '../prefixClass';
import { useLoginStore } from '../stores/useLoginStore';

/**
 * Needs no hook, so it can be passed around as a plain callback.
 */
export const closeOverlayer = (): void => useLoginStore.getState().setOverlayerData({});

/** The module's own dialog, which shows what the store holds. */
export function LoginOverlayer() {
  const data = useLoginStore((state) => state.overlayerData);
  return (
    <Dialog
      isOpen={Object.keys(data).length > 0}
      appendToRoot
      prefixClassName={LOGIN_PREFIX_CLASS}
      title={data.title}
      content={data.content}
      closeOnClickOverlay={data.closeOnClickOverlay}
      actions={[{ label: data.actions?.label ?? 'OK', type: 'overlaySecondary', onClick: closeOverlayer }]}
      onClose={closeOverlayer}
    />
  );
}
