import type { MouseEventHandler, ReactNode } from 'react';

export interface DialogAction {
  label: ReactNode;
  /** The look: a variant of the curved button. Without one it follows from the place among the actions. */
  type?: string | undefined;
  onClick: () => void;
}

export interface GenericDialogOptions {
  /** What `hide` removes the dialog by; a fresh one when none is given. */
  tag?: string;
  /** Lower numbers are shown first; 1000 when none is given. */
  priority?: number | undefined;
  /** Whether a button closes the dialog before its action runs; true unless given. */
  autoDismiss?: boolean;
  title?: ReactNode;
  content?: ReactNode;
  icon?: ReactNode;
  isSmallIcon?: boolean;
  /** Small grey code under the text. */
  messageCodeText?: string;
  actions: readonly DialogAction[];
  dialogClassName?: string;
  overlayClassName?: string;
  /** Whether to draw at the page's root instead of in place. */
  appendToRoot?: boolean;
  /** Scope classes of the container at the root. */
  prefixClassName?: string;
  /** Whether texts are HTML; they are sanitised. */
  parseTextAsHTML?: boolean;
  onMessageClick?: MouseEventHandler<HTMLElement>;
  /**
   * Called when `hideAll` takes the dialog away unanswered; no button's action runs then. Whoever waits for a button
   * gives the answer here, and whoever must be heard shows the dialog again.
   */
  onRemoved?: () => void;
}

const DEFAULT_PRIORITY = 1000;

/** The look of buttons that name none, by how many the dialog has. */
const defaultActionTypesTemplate: Readonly<Record<number, readonly string[]>> = {
  1: ['overlayPrimary'],
  2: ['overlaySecondary', 'overlayPrimary'],
  3: ['overlaySecondary', 'overlayPrimary', 'lightPrimary'],
};

function createTag(): string {
  return `${Date.now()}-${crypto.getRandomValues(new Uint32Array(1))[0]}`;
}

/** Fills in what the caller left out. */
export function completeDialog(options: GenericDialogOptions) {
  const types = defaultActionTypesTemplate[options.actions.length];
  return {
    tag: createTag(),
    priority: DEFAULT_PRIORITY,
    autoDismiss: true,
    ...options,
    actions: options.actions.map((action, place) => ({ ...action, type: action.type || types?.[place] })),
  };
}

/** Puts a dialog before the queued ones of its own priority and behind the more urgent ones. */
export function enqueue(
  dialog: GenericDialogOptions,
  queue: readonly GenericDialogOptions[],
): GenericDialogOptions[] {
  return [dialog, ...queue].sort(
    (a, b) => (a.priority ?? DEFAULT_PRIORITY) - (b.priority ?? DEFAULT_PRIORITY),
  );
}
