import { press, renderInModule } from '@kit/renderInModule';
import { act, screen } from '@testing-library/react';
import { Route, Routes } from 'react-router';
import { beforeEach, expect, it, vi } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { lazyPage } from './lazyPage';
import { RetryBoundary } from './RetryBoundary';

const core = { name: ModuleName.CORE, texts: { en: {} } };

async function open(load: () => Promise<() => string>) {
  const Page = lazyPage(load);
  await act(async () => {
    renderInModule(
      core,
      <RetryBoundary module={ModuleName.CORE}>
        <Routes>
          <Route path="/start" element={<Page />} />
          <Route path="/" element="first page" />
        </Routes>
      </RetryBoundary>,
      { authStatus: AuthStatus.UNAUTHENTICATED },
    );
  });
}

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
});

it('offers to try again when a module cannot be fetched', async () => {
  const load = vi
    .fn<() => Promise<() => string>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => 'module');
  await open(load);

  await press('Try again');
  expect(await screen.findByText('module')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});

it('leads back to a page that opens', async () => {
  await open(() => Promise.reject(new Error('offline')));
  await press('Back');
  expect(await screen.findByText('first page')).toBeTruthy();
});
