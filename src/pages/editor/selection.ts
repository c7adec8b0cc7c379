/** What web views without the standard selection offer in its place. */
interface LegacyTextRange {
  text: string;
  parentElement: () => Element;
  moveToElementText: (element: Element) => void;
  setEndPoint: (how: 'EndToEnd', other: LegacyTextRange) => void;
}

interface LegacyDocument {
  selection?: { createRange: () => LegacyTextRange };
  body: { createTextRange?: () => LegacyTextRange };
}

const legacy = document as unknown as LegacyDocument;
const hasStandardSelection = () => typeof window.getSelection === 'function';

/** The innermost element in which the selection began. */
export function getSelectedNode(): Node | undefined {
  if (!hasStandardSelection()) return legacy.selection?.createRange().parentElement();
  const anchor = window.getSelection()?.anchorNode;
  return (anchor?.nodeType === Node.TEXT_NODE ? anchor.parentElement : anchor) ?? undefined;
}

/** How many characters of the element's text lie before the end of the selection; 0 without one. */
export function getCaretCharacterOffsetWithin(element: Element): number {
  if (!hasStandardSelection()) return getLegacyOffsetWithin(element);
  const selection = window.getSelection();
  if (!selection?.rangeCount) return 0;
  const { endContainer, endOffset } = selection.getRangeAt(0);
  const before = document.createRange();
  before.selectNodeContents(element);
  before.setEnd(endContainer, endOffset);
  return before.toString().length;
}

function getLegacyOffsetWithin(element: Element): number {
  const [selected, before] = [legacy.selection?.createRange(), legacy.body.createTextRange?.()];
  if (!selected || !before) return 0;
  before.moveToElementText(element);
  before.setEndPoint('EndToEnd', selected);
  return before.text.length;
}

/** Puts the caret behind all that the element holds. */
export function setEndOfContentEditable(element: Element): void {
  if (hasStandardSelection()) window.getSelection()?.collapse(element, element.childNodes.length);
}
