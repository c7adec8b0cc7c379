/*
 * Checks the two ways a failure reaches the client here: the queued dialog of a lost connection,
 * and the fallback that replaces a screen that threw. The first test calls the hook directly and
 * reads the result from the shared dialog store, so it depends on that queue being empty when a
 * case starts. The second renders a component that throws and looks at both the page and the
 * report.
 */
import { render, renderHook } from '@testing-library/react';
import { I18nextProvider } from 'react-i18next';
import { expect, it, vi } from 'vitest';
import { Market } from '@/services/environment/environment';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { ErrorBoundary } from './ErrorBoundary';
import { usePoorInternetError } from './usePoorInternetError';

/**
 * The error carries request settings with a header, as a failed HTTP call may, so that the last
 * check below can tell whether such details leak into the log.
 */
function Failing(): never {
  throw Object.assign(new Error('no balance'), { config: { headers: { Authorization: 'secret' } } });
}

// The code 0 is falsy, so it adds nothing, just like undefined; a real code follows the full stop
// directly, with no space before the bracket.
it.each([
  [undefined, 'before using the app.'],
  [0, 'before using the app.'],
  ['ECONNABORTED', 'before using the app.(ECONNABORTED)'],
])('the dialog of a lost connection tells the code %s', (code, ending) => {
  // The English table handed over is empty, so the expected title and ending have to come from the
  // shared texts that createI18n brings along.
  const { i18n } = createI18n({ en: {} }, Market.SG);
  const { result } = renderHook(usePoorInternetError, {
    wrapper: ({ children }) => <I18nextProvider i18n={i18n}>{children}</I18nextProvider>,
  });
  // The call puts the dialog into the store synchronously, so it can be read on the next line
  // without rendering anything.
  result.current.showPoorInternetError(code);
  const [dialog] = useGlobalComponentsStore.getState().pendingActionDialogs;
  expect(dialog?.title).toBe('No internet connection');
  expect(String(dialog?.content).endsWith(ending)).toBe(true);
});

// Without a fallback the boundary renders undefined, which React draws as nothing, so the expected
// text is then empty.
it.each([undefined, 'Something went wrong'])(
  'a screen that fails makes way for its fallback: %s',
  (fallback) => {
    // React also writes errors caught by a boundary to the console; the mock keeps them out of the
    // test output.
    vi.spyOn(console, 'error').mockReturnValue();
    const reportLog = vi.fn();
    const { container } = render(
      <ErrorBoundary reportLog={reportLog} fallback={fallback}>
        <Failing />
      </ErrorBoundary>,
    );
    // The text must equal the fallback exactly, so nothing of the failed screen may remain beside
    // it.
    expect(container.textContent).toBe(fallback ?? '');
    // The details are left open here and only the message and level are fixed; the next check
    // covers what the details may hold.
    expect(reportLog).toHaveBeenCalledExactlyOnceWith(
      'ErrorBoundary: no balance',
      expect.anything(),
      'error',
    );
    // The added config is an enumerable property, so passing the thrown error on as it is would
    // make the header value appear in this JSON.
    expect(JSON.stringify(reportLog.mock.calls)).not.toContain('secret');
  },
);
