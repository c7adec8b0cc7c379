/*
 * Opens the module's own dialog with one of the two pickers by writing title, content and cancel
 * label to the log-in store. The pickers get closeOverlayer, which empties that data again.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { closeOverlayer } from '../start-up/LoginOverlayer';
import { useLoginStore } from '../stores/useLoginStore';
import { RegisterCategory, ResetPassCategory } from './Category';

/** Asks whether the client has an account or only a card: each has pages of its own. */
export function useRegisterReset() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login' });

  // The group must match the one inside the picker, since title and cancel label come from the
  // same texts.
  const show = (group: string, content: ReactNode): void =>
    useLoginStore.getState().setOverlayerData({
      title: t(`${group}.title`),
      content,
      closeOnClickOverlay: true,
      actions: { label: t(`${group}.action.cancel`) },
    });

  return {
    showRegisterCategory: () => show('register-modal', <RegisterCategory onClose={closeOverlayer} />),
    showResetPassCategory: () => show('reset-pass-modal', <ResetPassCategory onClose={closeOverlayer} />),
  };
}
