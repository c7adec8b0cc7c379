import { act, screen, waitFor } from '@testing-library/react';
import { AxiosError } from 'axios';
import { Suspense } from 'react';
import { type NavigateFunction, Route, Routes, useNavigate } from 'react-router';
import { expect, onTestFinished, vi } from 'vitest';
import { holdingsMocks } from '@/modules/holdings/mocks';
import { dxaLoginMocks } from '@/modules/login/mocks';
import { servicingMocks } from '@/modules/servicing/mocks';
import { openSettingsRoutes, settingsRoutes } from '@/modules/servicing/settingsRoutes';
import { type DxaCommonJourneyContext, useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { HostKind } from '@/platform/installHost';
import type { TesterMockTable } from '@/services/private-bank/testerMocks';
import { isReportLine } from '../reportLines';
import { fakeBackEnd } from './fakeBackEnd';
import { getAddress, type RenderOptions } from './renderInModule';
import { renderInServicing } from './renderInServicing';
import { startPhone } from './startPhone';
import { WithShellEvents } from './WithShellEvents';

type Reply = { status?: number; body?: unknown };
/** An answer, what leads to one, or a lost connection. */
type Step = Reply | (() => Promise<Reply>) | 'lost';

export type Answers = Record<string, Step[]>;

interface SettingsOptions extends Omit<RenderOptions, 'path'> {
  /** By path, in turn; after them, and for every other path, the mock environment answers. */
  answers?: Answers;
  journey?: Partial<DxaCommonJourneyContext>;
  isManager?: boolean;
}

const HOME = '/landing/servicing';
const FAILURE_LINES =
  /^(Error \w+ing (cif|CIF|OTP)|Failed to |\[useGetLoginHistory]|FIDO |Device activation|ZV [Kk]ey |The registered phone number)/;
const MOCKS: TesterMockTable = { ...dxaLoginMocks, ...holdingsMocks, ...servicingMocks };
const pathOf = (url = '') => url.replace(/^\/exp|\?.*$/g, '');

let navigate: NavigateFunction;

function Application() {
  navigate = useNavigate();
  const pages = (
    <Routes>
      {openSettingsRoutes}
      {settingsRoutes}
    </Routes>
  );
  return (
    <Suspense>
      {/* A form has a footer for phones and one for desktops, and only a browser tells them apart. */}
      <style>{'[class*=footerDesktopWrapper] { display: none }'}</style>
      <Routes>
        <Route path={`${HOME}/*`} element={pages} />
        <Route path="*" element={null} />
      </Routes>
    </Suspense>
  );
}

/** Opens a page of the settings by its route, for a client who has typed his one-time password. Failures may be logged. */
export async function openSettings(
  path: string,
  { answers = {}, journey, isManager = false, ...options }: SettingsOptions = {},
) {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => {
    const lines = logged.mock.calls.map((values) => values.join(' '));
    expect(lines.filter((line) => !isReportLine(line) && !FAILURE_LINES.test(line))).toEqual([]);
  });
  // Navigation reads the present module from the address.
  window.location.hash = HOME;
  const reply = async (): Promise<Reply> => {
    const { url, body = '' } = sent.at(-1) ?? {};
    const step = answers[pathOf(url)]?.shift();
    if (step === 'lost') throw new AxiosError('No answer', AxiosError.ERR_NETWORK);
    return typeof step === 'function' ? step() : (step ?? { body: await MOCKS[pathOf(url)]?.(body) });
  };
  const sent = fakeBackEnd(...Array.from({ length: 100 }, () => reply));
  const prepare = () => {
    const { setCommonJourneyContext } = useDxaLoginStore.getState();
    setCommonJourneyContext({ otpValidated: true, sorvikDisabled: false, ...journey });
    useDxaLoginStore.setState({ isRMUser: isManager });
    options.prepare?.();
  };
  await act(async () =>
    renderInServicing(
      <WithShellEvents>
        <Application />
      </WithShellEvents>,
      { ...options, path: HOME + path, prepare },
    ),
  );

  /** What was sent to one path. */
  return (operation: string) =>
    sent.filter(({ url }) => pathOf(url) === operation).map(({ body = '' }) => JSON.parse(body));
}

export const stepBack = () => act(async () => navigate(-1));

/** The client goes elsewhere, whatever is under way. */
export const goHome = () => act(async () => navigate('/landing/holdings'));

export const expectAddress = (path: string) =>
  waitFor(() =>
    expect(getAddress()).toBe(path.startsWith('/landing') || path.startsWith('/log') ? path : HOME + path),
  );

/** Presses a button twice, before the page is drawn again. */
export async function pressTwice(name: string): Promise<void> {
  const button = await screen.findByRole('button', { name });
  await act(async () => {
    button.click();
    button.click();
  });
}

export const isDisabled = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name }).disabled;

export const SYSTEM_ISSUES = 'Sorry, we are experiencing system issues.';

/** Puts the phone app around the page, for this test alone. */
export function holdPhone(kind: HostKind = 'ios') {
  const width = window.innerWidth;
  window.innerWidth = 390;
  onTestFinished(() => {
    window.innerWidth = width;
  });
  return startPhone({}, kind);
}
