import { openDiscover, receiveMessage, setOnline } from '@kit/renderInDiscover';
import { getAddress } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Market } from '@/services/environment/environment';

const BANK = 'https://www.bank.example';
const getFrame = () => screen.getByTitle<HTMLIFrameElement>('Discover Page');
const sendFromFrame = (message: object, origin = BANK) =>
  receiveMessage(message, origin, getFrame().contentWindow);

test('the page leads through the application, and the bar that it hid returns', async () => {
  const { emitted } = openDiscover('', { market: Market.AE });
  const toInvest = { type: 'routerGoTo', data: { module: 'invest', pathname: '/articles' } };
  await sendFromFrame(toInvest, 'https://evil.example');
  await sendFromFrame({ type: 'routerGoTo' });
  expect(getAddress()).toBe('/landing/discover');

  const hiddenAndShown = ['hideBottomBar', 'hideLogout', 'showBottomBar', 'showLogout'];
  for (const type of ['hiddenNavBar', 'showNavBar', 'hiddenNavBar']) await sendFromFrame({ type });
  await sendFromFrame(toInvest);
  expect(getAddress()).toBe('/landing/invest/articles');
  expect(emitted).toEqual([...hiddenAndShown, ...hiddenAndShown]);
});

test('a landing that opened without a connection loads its page once there is one', () => {
  setOnline(false);
  openDiscover('/', { market: Market.AE });
  screen.getByText('No internet Connection');
  setOnline(true);
  expect(getFrame().src).toBe(`${BANK}/ae/app/discover`);
});

test('a path that the module lacks leads to the landing', () => {
  openDiscover('/product-details?pdpUrl=x', { market: Market.AE });
  expect(getAddress()).toBe('/landing/discover');
});
