/*
 * Checks the coming-soon gate in two ways: its path matcher as a plain function, and the route
 * component inside a memory router, with the list of paths set in the configuration store.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createMemoryRouter, RouterProvider } from 'react-router';
import { expect, it, vi } from 'vitest';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { ComingSoonRoute, isComingSoon } from './ComingSoonRoute';

// The blank after the comma belongs to the second entry, so `/landing/discover` finds no match. A
// slash at the end is forgiven, but a path further down is not.
it.each([
  ['/landing/invest', true],
  ['/landing/invest/', true],
  ['/landing/invest/funds', false],
  ['/landing/discover', false],
  ['/', false],
])('with "/landing/invest, /landing/discover" listed, %s is coming soon: %s', (path, expected) => {
  expect(isComingSoon(path, '/landing/invest, /landing/discover')).toBe(expected);
});

it('never draws a listed page, and leads back from its stand-in', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useConfigStore.getState().setConfig('core', { comingSoonPaths: { value: '/new' } });
  const Page = vi.fn(() => <p>page</p>);
  // The router starts at the last entry, `/new`, which leaves `/old` behind it for the close
  // button to return to.
  const router = createMemoryRouter([{ path: '*', element: <ComingSoonRoute outlet={Page} /> }], {
    initialEntries: ['/old', '/new'],
  });
  render(<RouterProvider router={router} />);
  expect(screen.getByText('Stay Tuned...')).toBeTruthy();
  expect(Page).not.toHaveBeenCalled();

  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(await screen.findByText('page')).toBeTruthy();
  expect(router.state.location.pathname).toBe('/old');
});
