import { getCaretCharacterOffsetWithin, getSelectedNode, setEndOfContentEditable } from './selection';

/** What the toolbar is told of, in this order. */
const commands = [
  'insertUnorderedList',
  'insertOrderedList',
  'bold',
  'italic',
  'strikeThrough',
  'underline',
  'foreColor',
  'hiliteColor',
  'insertHorizontalRule',
  'justifyLeft',
  'justifyCenter',
  'justifyRight',
  'justifyFull',
  'indent',
  'outdent',
];

const HEADINGS = ['h1', 'h2'];

/** The keyboard resizes the window when it comes and goes; the text stays where it was. */
let savedScrollOffset = 0;

function updateButtonStatus(): void {
  const inEffect = commands.filter((command) => document.queryCommandState(command)).join(',');
  const block = document.queryCommandValue('formatBlock');
  window.HtmlEditor?.updateButtonStatus(
    block ? `${inEffect},${block}` : inEffect,
    getCaretCharacterOffsetWithin(document.documentElement),
  );
}

function noteAndReport(): void {
  savedScrollOffset = window.scrollY;
  updateButtonStatus();
}

/** False when nothing is selected. */
function toggleHeading(tag: string): boolean {
  const selected = getSelectedNode();
  if (!selected) return false;
  const isHeading = selected.nodeName.toLowerCase() === tag;
  if (isHeading) document.execCommand('removeFormat');
  document.execCommand('formatBlock', false, isHeading ? 'p' : tag);
  return true;
}

/** What the native editor calls. The body is the text; the native side fills and reads it. */
export const mx_editor = {
  init(): void {
    document.body.contentEditable = 'true';
    document.addEventListener('selectionchange', noteAndReport);
    document.addEventListener('touchend', noteAndReport);
    window.addEventListener('resize', () => window.scrollTo(0, savedScrollOffset));
    window.HtmlEditor?.showIME(true);
    setEndOfContentEditable(document.body);
  },

  execCommand(cmd: string, value?: string): void {
    if (!HEADINGS.includes(cmd)) document.execCommand(cmd, false, value);
    else if (!toggleHeading(cmd)) return;
    noteAndReport();
    window.HtmlEditor?.showIME(false);
  },
};

declare global {
  interface Window {
    mx_editor?: typeof mx_editor;
  }
}
