import { useState } from 'react';
import { successTickAnimation } from '@/assets/animations/successTick';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import type { IsWanted } from '@/services/session/latestRequest';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import type { GenericDialogOptions } from './dialogQueue';
import { useDialogChoice } from './useDialogChoice';

interface LateReport
  extends Pick<
    GenericDialogOptions,
    'title' | 'content' | 'dialogClassName' | 'appendToRoot' | 'prefixClassName'
  > {
  button: string;
  /** Runs when the client has read it. */
  onRead?: (() => void) | undefined;
}

/**
 * Tells the client that the bank accepted what he asked for: by its success page as long as he waits for it, else by a
 * dialog wherever he is. What follows from it is the caller's, and must not wait for the page.
 */
export function useAcceptanceReport() {
  const { choose } = useDialogChoice();
  const [session] = useState(getSessionNumber);

  const tell = async (report: LateReport): Promise<void> => {
    if (!isCurrentSession(session)) return;
    const { button, onRead, ...dialog } = report;
    const wasRead = await choose(
      {
        ...dialog,
        icon: (
          <AnimationPlayer
            style={{ width: 240, height: 240 }}
            animationData={successTickAnimation}
            aria-hidden
          />
        ),
      },
      [{ label: button, type: 'overlayPrimary', answer: true }],
      false,
    );
    if (wasRead) onRead?.();
    // The button of an error takes every other dialog along.
    else await tell(report);
  };

  return (isWanted: IsWanted, openPage: () => void, late: LateReport): void => {
    if (isWanted()) openPage();
    else void tell(late);
  };
}
