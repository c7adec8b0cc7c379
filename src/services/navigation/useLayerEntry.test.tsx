import { act, render, screen } from '@testing-library/react';
import { StrictMode, useState } from 'react';
import { HashRouter, useNavigate } from 'react-router';
import { beforeEach, expect, it } from 'vitest';
import { endSession } from '../session/sessionNumber';
import { useLayerEntry } from './useLayerEntry';
import { useRouteRegistryStore } from './useRouteRegistryStore';
import { type RouterDirection, useRouterDirection } from './useRouterDirection';

let show: (layer: string | undefined) => void;
let isBusy: boolean;
let isGone: boolean;
let goto: RouterDirection['goto'];

function Page() {
  const [layer, setLayer] = useState<string>();
  show = setLayer;
  goto = useRouterDirection(useNavigate()).goto;
  return layer && <Layer name={layer} />;
}

function Layer({ name }: { name: string }) {
  useLayerEntry({
    onBack: () => {
      if (!isBusy) show(undefined);
    },
    remember: () => () => {
      if (!isGone) show(name);
      return !isGone;
    },
  });
  return <output>{name}</output>;
}

/** The browser steps in turns of its own: enough of them for a step, and for one more past a dead entry. */
const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 10; turn += 1) await new Promise((resolve) => setTimeout(resolve, 4));
  });

const STEPS = {
  open: () => show('account'),
  openOther: () => show('class'),
  close: () => show(undefined),
  closeAtOnce: () => show(undefined),
  back: () => window.history.back(),
  forward: () => window.history.forward(),
  leave: () => goto('/elsewhere'),
  beginCall: () => {
    isBusy = true;
  },
  endCall: () => {
    isBusy = false;
  },
  changePortfolio: () => {
    isGone = true;
    show(undefined);
  },
  endSession,
};

beforeEach(async () => {
  // The layer of the test before takes its entry along.
  await settle();
  isBusy = false;
  isGone = false;
  useRouteRegistryStore.getState().registerRouteObjects([{ path: '*' }]);
  window.location.hash = '/before';
  render(
    <StrictMode>
      <HashRouter>
        <Page />
      </HashRouter>
    </StrictMode>,
  );
  act(() => goto('/home'));
  await settle();
});

it.each<[string, (keyof typeof STEPS)[], string, string?]>([
  ['Back closes a layer', ['open', 'back'], '/home'],
  ['a second Back leaves the page', ['open', 'back', 'back'], '/before'],
  ['Forward opens it once more', ['open', 'back', 'forward'], '/home', 'account'],
  ['one after the other leave no trail', ['open', 'close', 'openOther', 'close', 'back'], '/before'],
  ['Back from the next page leads into it', ['open', 'leave', 'close', 'back'], '/home', 'account'],
  ['its entry is passed by when it is gone', ['open', 'leave', 'changePortfolio', 'back'], '/home'],
  ['and then leaves no trail either', ['open', 'leave', 'changePortfolio', 'back', 'back'], '/before'],
  ['what was shown in an earlier session stays closed', ['open', 'back', 'endSession', 'forward'], '/home'],
  ['the next page waits until its entry has gone', ['open', 'closeAtOnce', 'leave', 'back'], '/home'],
  ['a busy one stays', ['open', 'beginCall', 'back'], '/home', 'account'],
  ['and keeps its entry', ['open', 'beginCall', 'back', 'endCall', 'back'], '/home'],
])('%s', async (_, steps, path, layer) => {
  for (const step of steps) {
    act(() => void STEPS[step]());
    await (step === 'closeAtOnce' ? Promise.resolve() : settle());
  }
  expect(window.location.hash).toBe(`#${path}`);
  expect(screen.queryByRole('status')?.textContent).toBe(layer);
});
