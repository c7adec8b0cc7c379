/*
 * Mounts the login section three times against a back end that first refuses with 403 and then
 * answers. The two requests at the end show that a failure leaves the next mount free to ask,
 * while a stored answer spares the third.
 */
import { fakeBackEnd, getPaths, restAccepted } from '@kit/fakeBackEnd';
import { getAddress, press } from '@kit/renderInModule';
import { renderInOffers } from '@kit/renderInOffers';
import { screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LoginOffersSection } from './LoginOffersSection';

it('asks again at the next mount after a failure, and not after an answer', async () => {
  const quickActions = [{ title: 'Rates', color: null, link: '/public/rates' }];
  const sent = fakeBackEnd({ status: 403 }, restAccepted({ quickActions }));
  const { redraw } = renderInOffers(<LoginOffersSection key="first" />);
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(screen.queryByRole('button')).toBeNull();

  // A new key makes React unmount the old section and mount another; the same key would only draw
  // it again.
  redraw(<LoginOffersSection key="second" />);
  await screen.findByRole('button');
  redraw(<LoginOffersSection key="third" />);
  await press('Rates');
  expect(getAddress()).toBe('/public/rates');
  expect(getPaths(sent)).toEqual(['/exp/offers/login/fetch', '/exp/offers/login/fetch']);
});
