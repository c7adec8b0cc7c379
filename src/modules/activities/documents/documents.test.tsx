import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { renderInActivities } from '@kit/renderInActivities';
import { press } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

const STATEMENT = {
  fromSourceIndex: 7,
  fromSourceDisplay: ' rnd statement ',
  stmtGenDate: '5 Mar 2025',
  chineseStmtIndex: 8,
};

function installViewer(open?: (options: { url: string }) => Promise<void>) {
  vi.stubGlobal('device', { platform: 'iOS' });
  vi.stubGlobal('zvBridge', { pdfViewer: open && { open } });
}

function showStatements(...rows: object[]) {
  fakeBackEnd(accepted({ statementsList: rows.map((row) => ({ ...STATEMENT, ...row })) }));
  renderInActivities();
}

test.each([
  [{}, undefined, '7&language=en'],
  [{ hasChineseStmt: true }, 'English', '7&language=en'],
  [{ hasChineseStmt: true }, '繁體中文', '8&language=cn'],
  [{ hasChineseStmt: true, hasSimplifiedChineseStmt: true }, '简体中文', '8&language=scn'],
])("the app's viewer opens the statement %j, asked for in %s", async (row, language, copy) => {
  const open = vi.fn(async () => {});
  installViewer(open);
  showStatements(row);
  await press(/^RND Statement 118091-1 \(SN\) 05 Mar 2025$/);
  if (language) await press(language);
  expect(open).toHaveBeenCalledExactlyOnceWith({
    type: 'url',
    url: expect.stringMatching(
      `/statement/downloadStatement\\?rand=\\d+&fromSourceIndex=${copy}&date=5%20Mar%202025$`,
    ),
    fileName: ' rnd statement ',
    headerTitle: ' rnd statement ',
  });
});

test.each([
  ['is missing', undefined],
  ['refuses', () => Promise.reject(new Error('Busy'))],
])('when the viewer %s the client is told', async (_, open) => {
  installViewer(open);
  showStatements({});
  await press(/^RND Statement/);
  expect((await screen.findByRole('dialog')).textContent).toContain(
    'Sorry, we are experiencing system issues.',
  );
});

test('statements that are requested or failed do not open, and an unknown name stands as it came', async () => {
  showStatements({ status: 'S' }, { status: 'F', fromSourceIndex: 9, fromSourceDisplay: 'Tax: U.S. form ' });
  for (const name of [/^RND Statement Requested/, /^Tax: U.S. form Failed/]) {
    expect(await screen.findByRole('button', { name })).toHaveProperty('disabled', true);
  }
});

test('advices show their kind, time and status, and their date enters the address encoded', async () => {
  const open = vi.fn(async (_: { url: string }) => {});
  installViewer(open);
  const adviceList = [
    { fromSourceDisplay: 'Interim Advice, 10:30 AM' },
    { fromSourceDisplay: 'Interim Advice', adviceStatus: 'SUBMITTED' },
    { fromSourceDisplay: 'eAdvices', adviceStatus: 'REJECTED' },
  ].map((row, fromSourceIndex) => ({ ...row, fromSourceIndex, adviceGenDate: '2026-01-15T10:30:00+08:00' }));
  fakeBackEnd(accepted({ adviceList }));
  renderInActivities({ path: '?tab=eAdvices' });
  await press('Interim Advice Requested 118091 (SN) 15 Jan 2026');
  await press('Consolidated Advice Failed 118091 (SN) 15 Jan 2026');
  await press('Interim Advice 118091 (SN) 15 Jan 2026 (as of 10:30 AM)');
  expect(open).toHaveBeenCalledOnce();
  expect(open.mock.calls[0]?.[0].url).toMatch(
    /\/advice\/downloadAdvice\?rand=\d+&fromSourceIndex=0&language=en&date=2026-01-15T10%3A30%3A00%2B08%3A00$/,
  );
});
