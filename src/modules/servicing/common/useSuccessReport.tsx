import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { successTickAnimation } from '@/assets/animations/successTick';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import type { IsWanted } from '@/services/session/latestRequest';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { compactDialog } from './dialogPlacement';
import type { SuccessResultType } from './SuccessResultType';
import styles from './useSuccessReport.module.css';

interface LateReport {
  /** The CIF that the text names. */
  cifId?: string;
  /** Runs when the client has read it. */
  onRead?: () => void;
}

/**
 * Tells the client that a change was accepted: by its success page as long as he waits for it, else by a dialog of the
 * same words wherever he is. What follows from the change is the caller's, and must not wait for the page.
 */
export function useSuccessReport(type: SuccessResultType) {
  const { t } = useTranslation(undefined, { keyPrefix: `pages.${type}.result.success` });
  const { choose } = useDialogChoice();
  const [session] = useState(getSessionNumber);

  const tell = async ({ cifId = '', onRead }: LateReport): Promise<void> => {
    if (!isCurrentSession(session)) return;
    const wasRead = await choose(
      {
        ...compactDialog,
        icon: <AnimationPlayer className={styles.tick} animationData={successTickAnimation} aria-hidden />,
        title: t('title', { cifId }),
        content: t('body'),
      },
      [{ label: t('button'), type: 'overlayPrimary', answer: true }],
      false,
    );
    if (wasRead) onRead?.();
    // The button of an error takes every other dialog along.
    else await tell({ cifId, onRead });
  };

  return (isWanted: IsWanted, openPage: () => void, late: LateReport = {}): void => {
    if (isWanted()) openPage();
    else void tell(late);
  };
}
