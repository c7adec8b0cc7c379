import { afterEach, expect, it, vi } from 'vitest';
import { getCaretCharacterOffsetWithin, getSelectedNode } from './selection';

afterEach(() => {
  vi.unstubAllGlobals();
  Reflect.deleteProperty(document, 'selection');
  Reflect.deleteProperty(document.body, 'createTextRange');
});

it('reads anchor and caret from the text range of a web view without the standard selection', () => {
  const heading = document.createElement('h1');
  const selected = { parentElement: () => heading, textBeforeEnd: 'Dear' };
  const range: Record<string, unknown> = {
    moveToElementText: () => Object.assign(range, { text: 'Dear Sir' }),
    setEndPoint: (_: string, other: typeof selected) => Object.assign(range, { text: other.textBeforeEnd }),
  };
  vi.stubGlobal('getSelection', undefined);
  Object.assign(document, { selection: { createRange: () => selected } });
  Object.assign(document.body, { createTextRange: () => range });

  expect(getSelectedNode()).toBe(heading);
  expect(getCaretCharacterOffsetWithin(document.documentElement)).toBe(4);
});
