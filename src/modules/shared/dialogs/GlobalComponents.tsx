import { Dialog } from '@/design-system/dialog/Dialog';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { useGlobalComponentsStore } from './useGlobalComponentsStore';

/** Draws the loading overlay and the first dialog of the queue. The shell mounts it once. */
export function GlobalComponents() {
  const { isLoading, message, pendingActionDialogs, popDialog } = useGlobalComponentsStore();
  const [shown] = pendingActionDialogs;
  return (
    <>
      <FullScreenLoading loading={isLoading} message={message} />
      {shown && (
        <Dialog
          isOpen
          title={shown.title}
          content={shown.content}
          icon={shown.icon}
          isSmallIcon={shown.isSmallIcon}
          messageCodeText={shown.messageCodeText}
          dialogClassName={shown.dialogClassName}
          overlayClassName={shown.overlayClassName}
          appendToRoot={shown.appendToRoot}
          prefixClassName={shown.prefixClassName}
          parseTextAsHTML={shown.parseTextAsHTML}
          onMessageClick={shown.onMessageClick}
          actions={shown.actions.map(({ label, type, onClick }) => ({
            label,
            type: type || 'lightPrimary',
            onClick: () => {
              if (shown.autoDismiss) popDialog();
              onClick();
            },
          }))}
        />
      )}
    </>
  );
}
