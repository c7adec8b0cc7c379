import type { HtmlEditor } from '@/pages/editor/HtmlEditor';
import type { HostControls } from './hostControls';

/** The native editor has no toolbar and no keyboard here: it only notes what it is told. */
export function createHtmlEditor({ calls }: HostControls): HtmlEditor {
  const note =
    (method: keyof HtmlEditor) =>
    (...args: unknown[]) =>
      void calls.push({ service: 'HtmlEditor', method, args });
  return { showIME: note('showIME'), updateButtonStatus: note('updateButtonStatus') };
}
