import { act, render, screen } from '@testing-library/react';
import { StrictMode, useEffect, useState } from 'react';
import { HashRouter, useLocation, useNavigate, useNavigationType } from 'react-router';
import { beforeEach, expect, it, vi } from 'vitest';
import { recordVisit } from './recordVisit';
import { useCaughtBack } from './useCaughtBack';
import { useRouteRegistryStore } from './useRouteRegistryStore';
import { type RouterDirection, useRouterDirection } from './useRouterDirection';

let show: (layers: string[]) => void;
let isBusy: boolean;
let direction: RouterDirection;

function Page() {
  const [layers, setLayers] = useState<string[]>([]);
  const location = useLocation();
  const type = useNavigationType();
  show = setLayers;
  direction = useRouterDirection(useNavigate());
  useEffect(() => recordVisit(location, type), [location, type]);
  return (
    <>
      <main>{location.pathname}</main>
      <Layers names={layers} onClose={() => setLayers(layers.slice(0, -1))} />
    </>
  );
}

/** Each lies within the one before it. */
function Layers({ names: [name, ...others], onClose }: { names: string[]; onClose: () => void }) {
  useCaughtBack(name !== undefined, () => {
    if (!isBusy) onClose();
  });
  return (
    name && (
      <>
        <output>{name}</output>
        <Layers names={others} onClose={onClose} />
      </>
    )
  );
}

/** The browser steps in turns of its own. */
const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 10; turn += 1) await new Promise((resolve) => setTimeout(resolve, 4));
  });

const STEPS = {
  open: () => show(['account']),
  openTwo: () => show(['account', 'question']),
  close: () => show([]),
  back: () => window.history.back(),
  backTwice: () => {
    window.history.back();
    window.history.back();
  },
  backByArrow: () => direction.back(),
  backTooFar: () => direction.back(-99),
  forward: () => window.history.forward(),
  leave: () => direction.goto('/next'),
  type: () => {
    window.location.hash = '/typed';
  },
  beginCall: () => {
    isBusy = true;
  },
  press: () => vi.stubGlobal('navigator', { userActivation: { isActive: true, hasBeenActive: true } }),
};

beforeEach(async () => {
  vi.unstubAllGlobals();
  isBusy = false;
  useRouteRegistryStore.getState().registerRouteObjects([{ path: '*' }]);
  window.location.hash = '/before';
  render(
    <StrictMode>
      <HashRouter>
        <Page />
      </HashRouter>
    </StrictMode>,
  );
  act(() => direction.goto('/home'));
  await settle();
});

it.each<[string, (keyof typeof STEPS)[], string, string[]?]>([
  ['Back closes a layer', ['open', 'back'], '/home'],
  ['a second Back leaves the page', ['open', 'back', 'back'], '/before'],
  ['it does not, if the first press of all has opened the layer', ['press', 'open', 'back', 'back'], '/home'],
  ['it does after any other press', ['press', 'leave', 'open', 'back', 'back'], '/home'],
  ['Back closes the top one first', ['openTwo', 'back'], '/home', ['account']],
  ['one that was closed takes no Back', ['open', 'close', 'back'], '/before'],
  ['two Backs at once lose nothing that lies beneath', ['open', 'backTwice'], '/home'],
  [
    'one that is busy stays, and so does the page',
    ['open', 'beginCall', 'back', 'back'],
    '/home',
    ['account'],
  ],
  ["the page's own way back passes", ['open', 'backByArrow'], '/before', ['account']],
  ['a way back that led nowhere lets no later Back pass', ['backTooFar', 'leave', 'open', 'back'], '/next'],
  ['Forward passes', ['leave', 'back', 'open', 'forward'], '/next', ['account']],
  ['a typed address passes', ['open', 'type'], '/typed', ['account']],
  ['Back on a typed address closes a layer', ['type', 'open', 'back'], '/typed'],
  ['and leads back from it', ['type', 'open', 'back', 'back'], '/home'],
  ['Back on a page after a typed address closes a layer', ['type', 'leave', 'open', 'back'], '/next'],
])('%s', async (_, steps, path, layers = []) => {
  for (const step of steps) {
    act(() => void STEPS[step]());
    await settle();
  }
  expect(window.location.hash).toBe(`#${path}`);
  expect(screen.getByRole('main').textContent).toBe(path);
  expect(screen.queryAllByRole('status').map(({ textContent }) => textContent)).toEqual(layers);
});
