import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { I18nextProvider } from 'react-i18next';
import { expect, it, vi } from 'vitest';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { UlvinkLink } from './UlvinkLink';
import { usePreLoginCarouselSlides } from './usePreLoginCarouselSlides';

const carousel = {
  two: { icon: 'Coin', title: 'Invest', subtitle: 'Anywhere' },
  one: { icon: 'toString', title: 'Welcome', subtitle: 'To the bank' },
};
const { i18n } = createI18n(
  { en: { pages: { 'pre-login': { carousel, ulvinkUrl: 'https://plain.example' } } } },
  Market.SG,
);

function Slides() {
  return usePreLoginCarouselSlides().map(({ icon, title, subtitle }) => (
    <p key={title}>
      {title}, {subtitle} {icon}
    </p>
  ));
}

it('a market gets the slides and the link that its texts and settings describe', async () => {
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  useConfigStore.getState().setConfig('login', { enableUlvinkLink: { value: 'Y' } });
  const { container } = render(
    <I18nextProvider i18n={i18n}>
      <Slides />
      <UlvinkLink />
    </I18nextProvider>,
  );
  const slides = [...container.querySelectorAll('p')];
  expect(slides.map(({ textContent }) => textContent?.trim())).toEqual([
    'Welcome, To the bank',
    'Invest, Anywhere',
  ]);
  expect(slides.map((slide) => slide.querySelectorAll('svg').length)).toEqual([0, 1]);

  await userEvent.click(screen.getByRole('button'));
  expect(openWindow).toHaveBeenCalledExactlyOnceWith('https://plain.example', '_system');
});
