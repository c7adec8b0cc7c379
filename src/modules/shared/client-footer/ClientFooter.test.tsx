/*
 * Renders the landing footer with its real English texts and checks what clients of two booking
 * centres find on a narrow and on a wide screen. The booking centre reaches the footer through the
 * legacy context store and the width through the window, and both are set before the rendering.
 */
import { setWindowWidth } from '@kit/setWindowWidth';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { I18nextProvider } from 'react-i18next';
import { expect, it } from 'vitest';
import { Market } from '@/services/environment/environment';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { createI18n } from '../frame/createI18n';
import { LandingClientFooter } from './LandingClientFooter';
import { withClientFooterTexts } from './withClientFooterTexts';

/**
 * The footer has no texts of its own at hand and reads those of the module around it, so a module
 * with a single text is enough.
 */
const { i18n } = createI18n(withClientFooterTexts({ en: { own: 'text' } }), Market.SG);

function show(bookingCentre: string, width: number) {
  setWindowWidth(width);
  useLegacyContextStore.getState().setLegacyContext({ invCntrNm: bookingCentre });
  render(
    <I18nextProvider i18n={i18n}>
      <LandingClientFooter />
    </I18nextProvider>,
  );
}

it.each([
  ['HK', 390, ['Deposit Protection']],
  ['SN', 390, []],
  ['SN', 1280, ['Terms of Use', 'Privacy Statement', 'Contact Us', 'ZV Private Bank Homepage']],
])('for a client of %s on a screen of %i px it links to %j', (bookingCentre, width, links) => {
  show(bookingCentre, width);
  expect(screen.queryAllByRole('link').map(readName)).toEqual(links);
});

/**
 * The logo's link is named by the label on its svg, because the text inside the svg is Chinese and
 * English together. The other links hold no labelled element and give their text.
 */
const readName = (link: HTMLElement) =>
  link.querySelector('[aria-label]')?.getAttribute('aria-label') ?? link.textContent;

it('tells what the figures mean, for every booking centre', async () => {
  show('SN', 390);
  await userEvent.click(screen.getByRole('button', { name: 'Important Information' }));
  const drawer = await screen.findByRole('dialog', { name: 'Important Information' });
  expect(drawer.textContent).toContain('unofficial interim valuation');
  expect(drawer.textContent).toContain('Singapore dollar deposits');
});
