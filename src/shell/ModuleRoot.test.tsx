/*
 * Checks that a failed fetch of a module's code leaves a button on the page, and that pressing it
 * fetches again and draws the module.
 */
import { act, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LazyRoot } from './LazyRoot';
import { ModuleRoot } from './ModuleRoot';

it('offers to try again when a module cannot be fetched', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Fails on the first call and succeeds on later ones, with a component that draws just a text.
  const load = vi
    .fn<() => Promise<() => string>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => 'module');
  const root = new LazyRoot(load);
  await act(async () => void render(<ModuleRoot root={root} />));

  const button = await screen.findByRole('button');
  await act(async () => button.click());
  expect(await screen.findByText('module')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
