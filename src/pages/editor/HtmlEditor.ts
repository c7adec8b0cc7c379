/** The phone app's native editor, which owns the toolbar and the keyboard. */
export interface HtmlEditor {
  showIME: (isShown: boolean) => void;
  /** The commands in effect and the block's tag, parted by commas, and how many characters lie before the caret. */
  updateButtonStatus: (report: string, caretOffset: number) => void;
}

declare global {
  interface Window {
    HtmlEditor?: HtmlEditor;
  }
}
