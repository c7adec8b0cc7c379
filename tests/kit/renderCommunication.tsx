import { act, screen } from '@testing-library/react';
import { Children, isValidElement, type ReactElement, type ReactNode, useLayoutEffect } from 'react';
import { Route, Routes, useLocation, useNavigate } from 'react-router';
import { communicationRoutes, openCommunicationRoutes } from '@/modules/servicing/communicationRoutes';
import type { LazyPage } from '@/modules/shared/frame/lazyPage';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { TransitionRoutes } from '@/modules/shared/transitions/TransitionRoutes';
import { Market } from '@/services/environment/environment';
import { endSession } from '@/services/session/sessionNumber';
import { fakeBackEnd } from './fakeBackEnd';
import { getAddress, type RenderOptions } from './renderInModule';
import { renderInServicing } from './renderInServicing';
import { setWindowWidth } from './setWindowWidth';

const ROOT = '/landing/servicing';

await Promise.all(
  [openCommunicationRoutes, communicationRoutes]
    .flatMap((routes) => Children.toArray(routes.props.children))
    .filter(isValidElement<{ element: ReactElement }>)
    .map((route) => (route.props.element.type as LazyPage).fetch()),
);

let navigate: ReturnType<typeof useNavigate>;

/** Navigation reads the window's address, which the tests' router does not keep. */
function AddressMirror() {
  const { pathname, search } = useLocation();
  navigate = useNavigate();
  useLayoutEffect(() => window.history.replaceState(null, '', `#${pathname}${search}`), [pathname, search]);
  return null;
}

interface CommunicationOptions extends Omit<RenderOptions, 'path'> {
  width?: number;
  hasTypedCode?: boolean;
  /** Stands beside the pages. */
  beside?: ReactNode;
}

/** Opens a page of notices or contacts, among all the others, coming from "/start". */
export async function openCommunication(path: string, options: CommunicationOptions = {}) {
  const { width = 390, hasTypedCode = true, beside, prepare, ...others } = options;
  setWindowWidth(width);
  const pages = (
    <TransitionRoutes>
      <Routes>
        {openCommunicationRoutes}
        {communicationRoutes}
        <Route path="*" element={null} />
      </Routes>
    </TransitionRoutes>
  );
  renderInServicing(
    <>
      <AddressMirror />
      {beside}
      <Routes>
        <Route path={`${ROOT}/*`} element={pages} />
        <Route path="*" element={null} />
      </Routes>
    </>,
    {
      market: Market.AE,
      ...others,
      prepare: () => {
        endSession();
        useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: hasTypedCode });
        prepare?.();
      },
    },
  );
  await goTo(path);
}

export const goTo = (path: string) => act(async () => navigate(ROOT + path));
export const stepBack = () => act(async () => navigate(-1));
export const getPage = () => getAddress().replace(ROOT, '');
export const findDialog = (name: string | RegExp) => screen.findByRole('dialog', { name });

type Answer = { status?: number; body?: unknown };
// biome-ignore lint/suspicious/noExplicitAny: each test knows its own requests
type Answering = Answer | ((request: any) => Answer | Promise<Answer>);

/**
 * A back end that answers by the end of the path, in whatever order the calls come; a test may change `answers` on the
 * way. Gives what was sent to a path.
 */
export function answerByPath(answers: Record<string, Answering>): (path: string) => unknown[] {
  const read = ({ url, body }: { url: string; body: string | undefined }) => {
    const json = JSON.parse(body ?? '{}');
    return { path: url.replace(/\?.*/, ''), request: json.requestBody ?? json };
  };
  const step = () => {
    const { path, request } = read(sent.at(-1) ?? { url: '', body: undefined });
    const answer = Object.entries(answers).find(([end]) => path.endsWith(end))?.[1] ?? { status: 404 };
    return typeof answer === 'function' ? answer(request) : answer;
  };
  const sent: ReturnType<typeof fakeBackEnd> = fakeBackEnd(...Array.from({ length: 50 }, () => step));
  return (end) => sent.map(read).flatMap(({ path, request }) => (path.endsWith(end) ? [request] : []));
}
