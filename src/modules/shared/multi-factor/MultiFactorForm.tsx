import { type ComponentType, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import { useMultiFactorError } from './useMultiFactorError';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

const { close } = useMultiFactorFormStore.getState();

function FormHost() {
  const { visible, loading } = useMultiFactorFormStore();
  const { hideAll } = useGenericDialog();
  const Page = usePage(visible);

  useSubscribeEvent({ eventType: AppEvent.LogoutAction, listener: close });
  useSubscribeEvent({ eventType: AppEvent.SessionInvalidated, listener: close });

  // Before the page can queue a dialog of its own.
  useLayoutEffect(() => {
    if (visible) hideAll();
  }, [visible, hideAll]);

  if (!visible) return null;
  return (
    <>
      {Page && <Page />}
      <FullScreenLoading loading={loading || !Page} />
    </>
  );
}

/** Fetches the page's code when it is first needed. When that fails, the prompt is cancelled, with a message. */
function usePage(isNeeded: boolean): ComponentType | undefined {
  const [Page, setPage] = useState<ComponentType>();
  const { handleVerificationError } = useMultiFactorError();

  const giveUp = useEffectEvent(() => {
    if (!useMultiFactorFormStore.getState().visible) return;
    close();
    handleVerificationError();
  });
  useEffect(() => {
    if (!isNeeded || Page) return;
    import('./MultiFactorPage').then(({ MultiFactorPage }) => setPage(() => MultiFactorPage), giveUp);
  }, [isNeeded, Page]);

  return Page;
}

/** Shows the open prompt for a second factor. The shell mounts it once. */
export const MultiFactorForm = withPrefixProvider(FormHost);
