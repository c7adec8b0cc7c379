import { useState } from 'react';
import { exclamationAnimation } from '@/assets/animations/exclamation';
import { successTickAnimation } from '@/assets/animations/successTick';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import type { IsWanted } from '@/services/session/latestRequest';
import { getLogInNumber, isLatestLogIn } from '@/services/session/logInNumber';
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
 * Tells the client whether the bank accepted what he asked for: by the page of the result as long as he waits for it,
 * else by a dialog wherever he is. What follows from it is the caller's, and must not wait for the page.
 */
export function useAcceptanceReport() {
  const { choose } = useDialogChoice();
  const [session] = useState(getSessionNumber);
  const [logIn] = useState(getLogInNumber);

  /** Whether whoever asked is still the one who would read the answer. Every late outcome goes by this alone. */
  const mayStillBeTold = (): boolean => isCurrentSession(session) && isLatestLogIn(logIn);

  const tell = async (animationData: object, report: LateReport): Promise<void> => {
    if (!mayStillBeTold()) return;
    const { button, onRead, ...dialog } = report;
    const wasRead = await choose(
      {
        ...dialog,
        icon: (
          <AnimationPlayer
            style={{ width: 240, height: 240 }}
            animationData={animationData}
            loop={false}
            aria-hidden
          />
        ),
      },
      [{ label: button, type: 'overlayPrimary', answer: true }],
      false,
    );
    if (wasRead) onRead?.();
    // The button of an error takes every other dialog along.
    else await tell(animationData, report);
  };

  const report =
    (animationData: object) =>
    (isWanted: IsWanted, openPage: () => void, late: LateReport): void => {
      if (isWanted()) openPage();
      else void tell(animationData, late);
    };

  return {
    reportAcceptance: report(successTickAnimation),
    /** Also for a lost connection, after which nobody knows the outcome. */
    reportRefusal: report(exclamationAnimation),
    /** For a refusal that has a dialog of its own. */
    mayStillBeTold,
  };
}
