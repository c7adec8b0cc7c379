import { act, render, screen } from '@testing-library/react';
import { createMemoryRouter, RouterProvider } from 'react-router';
import { expect, it } from 'vitest';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { chooseTransition } from './chooseTransition';
import { TransitionRoutes } from './TransitionRoutes';

const { Push, Pop, SlideDown, None } = TransitionDirection;
const FORWARD = {
  address: 'https://app.bank.example/#/landing/servicing/faq',
  path: '/landing/servicing/faq',
  navigationType: 'PUSH',
  requested: undefined,
  lastPath: null,
};

it.each([
  ['a step forward', {}, Push],
  ['a step back', { navigationType: 'POP' }, Pop],
  [
    'a step back to a page that asked for its own entry',
    { navigationType: 'POP', requested: SlideDown },
    SlideDown,
  ],
  ['a tab', { path: '/landing/holdings' }, None],
  ['a page inside a tab', { path: '/landing/holdings/client-management' }, Push],
  ['a page after the communication hub', { lastPath: '/landing/servicing/communication-hub' }, None],
  ['the page before log-in', { path: '/login/pre-login' }, None],
  ['the page before log-in, asked to slide', { path: '/login/pre-login', requested: Pop }, Pop],
  [
    'an address that switches movement off',
    { address: 'https://app.bank.example/?disable-transition#/x' },
    None,
  ],
])('chooses how %s comes in', (_, change, expected) => {
  expect(chooseTransition({ ...FORWARD, ...change })).toBe(expected);
});

it('moves a new screen in once, and not again when it is drawn again', async () => {
  sessionStorage.setItem('lastPath', '/landing/servicing/communication-hub');
  const router = createMemoryRouter([{ path: '*', element: <TransitionRoutes>screen</TransitionRoutes> }]);
  render(<RouterProvider router={router} />);
  const getEntry = () => screen.getByText('screen').dataset.transition;
  expect(getEntry()).toBe(None);
  expect(sessionStorage.getItem('lastPath')).toBeNull();

  await act(() => router.navigate('/next'));
  expect(getEntry()).toBe(Push);
  await act(() => router.navigate('/next', { replace: true, state: { transitionDirection: SlideDown } }));
  expect(getEntry()).toBe(Push);
});

it('reads a tab out under its name also when a layer that hid the bar gives the focus back', async () => {
  const router = createMemoryRouter([{ path: '*', element: <TransitionRoutes>screen</TransitionRoutes> }]);
  const bar = render(<p aria-current="page">Home</p>);
  render(<RouterProvider router={router} />);
  await act(() => router.navigate('/next'));
  const tab = screen.getByRole('group', { name: 'Home' });
  expect(document.activeElement).toBe(tab);

  tab.blur();
  bar.unmount();
  tab.focus();
  expect(tab.getAttribute('aria-label')).toBe('Home');
});
