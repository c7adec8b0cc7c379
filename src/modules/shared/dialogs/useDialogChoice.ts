import { onSessionEnd } from '@/services/session/sessionNumber';
import type { GenericDialogOptions } from './dialogQueue';
import { useGenericDialog } from './useGenericDialog';

export interface DialogChoice<Answer> {
  label: string;
  type: string;
  answer: Answer;
  onClick?: (() => void) | undefined;
}

/** Queues dialogs whose buttons each stand for an answer, and waits for it. */
export function useDialogChoice() {
  const { showGenericDialog, hide } = useGenericDialog();

  /** `unanswered` is the answer when the dialog is taken away, or the client's session ends, before a button is pressed. */
  const choose = <Answer>(
    dialog: Omit<GenericDialogOptions, 'actions' | 'onRemoved'>,
    choices: readonly DialogChoice<Answer>[],
    unanswered: Answer,
  ): Promise<Answer> =>
    new Promise<Answer>((resolve) => {
      const answerWith = (answer: Answer) => {
        stopListening();
        resolve(answer);
      };
      const { tag } = showGenericDialog({
        ...dialog,
        actions: choices.map(({ label, type, answer, onClick }) => ({
          label,
          type,
          onClick: () => {
            answerWith(answer);
            onClick?.();
          },
        })),
        onRemoved: () => answerWith(unanswered),
      });
      const stopListening = onSessionEnd(() => {
        hide(tag);
        answerWith(unanswered);
      });
    });

  return { choose };
}
