import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { keepPdfEmbedded } from './keepPdfEmbedded';
import { withPdfOpenParams } from './withPdfOpenParams';

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function start() {
  let report = () => {};
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(callback: () => void) {
        report = callback;
      }
      observe() {}
      disconnect() {}
    },
  );
  const container = document.createElement('div');
  const embed = vi.fn(() => container.appendChild(document.createElement('iframe')));
  const onStatus = vi.fn();
  const stop = keepPdfEmbedded(container, embed, onStatus);
  const resize = (width: number, rest = 100) => {
    Object.defineProperty(container, 'clientWidth', { value: width, configurable: true });
    report();
    vi.advanceTimersByTime(rest);
    return embed.mock.calls.length;
  };
  return { container, onStatus, stop, resize };
}

test('a document is embedded once its container rests, and twice more for other widths', () => {
  const { resize, container } = start();
  expect([resize(500, 99), resize(600), resize(601), resize(700), resize(800), resize(900)]).toEqual([
    0, 1, 1, 2, 3, 3,
  ]);
  expect(container.children).toHaveLength(1);
});

test('a document that takes ten seconds is shown as far as it got', () => {
  const { resize, onStatus } = start();
  resize(600, 10_099);
  expect(onStatus).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(onStatus).toHaveBeenCalledExactlyOnceWith('shown');
});

test('closing during the load leaves nothing behind', () => {
  const { resize, stop, container } = start();
  resize(600);
  resize(700, 50);
  stop();
  expect([vi.getTimerCount(), container.children.length]).toEqual([0, 0]);
});

test("our way of opening replaces the address's own", () => {
  expect(withPdfOpenParams('/a?b#Page=3&&foo=1#more')).toBe(
    '/a?b#page=1&view=FitH,0&zoom=page-width&pagemode=none&navpanes=0&foo=1',
  );
});
