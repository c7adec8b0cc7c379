/*
 * Renders the performance card at phone and desktop widths and checks what a user can read and
 * operate: the rotating period, opening and closing, the spoken figures and the restricted state.
 * Collapsed groups and privacy mode live in a store shared by the tests, hence the clearing before
 * each one.
 */
import { holdings } from '@kit/renderHoldingsHook';
import { provideModule } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import { useProductDataStore } from '../model/useProductDataStore';
import { PortfolioPerformanceCard } from './PortfolioPerformanceCard';

/**
 * Covers the awkward inputs: months with the newest first, a month without a value, and a figure
 * given as a string.
 */
const performance = {
  monthly: [
    { year: 2025, month: 1, performance: 2.44 },
    { year: 2024, month: 12, performance: null },
  ],
  lastThreeMonths: -13.4,
  lastMonth: 5,
  ytd: '0.00',
};

const draw = (width: number, isRestricted = false) => {
  setWindowWidth(width);
  render(
    <MemoryRouter>
      <PortfolioPerformanceCard
        portfolioPerformanceData={{ performance: { ...performance, isRestricted }, baseCurrency: 'USD' }}
      />
    </MemoryRouter>,
    { wrapper: provideModule(holdings) },
  );
};
const getHeader = () => screen.getByRole('button', { name: /^Portfolio Performance/ });

beforeEach(clearHoldingsCache);
afterEach(() => {
  vi.useRealTimers();
});

it('shows another period every four seconds', () => {
  // Must come before drawing, so that the card's timer is started on the fake clock.
  vi.useFakeTimers();
  draw(390);
  const readPeriods = [0, 4000, 4000, 4000].map((time) => {
    act(() => vi.advanceTimersByTime(time));
    return getHeader().textContent?.replace('Portfolio Performance', '');
  });
  // The fourth reading is back at the first period, so the cycle has three steps. The string
  // '0.00' reads as 0%.
  expect(readPeriods).toEqual(['3 months-13.4%', 'Last month5%', 'YTD0%', '3 months-13.4%']);
});

it('opens and closes by mouse and keyboard', async () => {
  draw(390);
  const isOpen = () => getHeader().getAttribute('aria-expanded') === 'true';
  expect(isOpen()).toBe(true);
  await userEvent.click(getHeader());
  expect(isOpen()).toBe(false);
  expect(useProductDataStore.getState().groupExpanded).toEqual({ portfolioPerformance: false });
  // The click left the focus on the header, so the space key acts on the same button.
  await userEvent.keyboard(' ');
  expect(isOpen()).toBe(true);
});

it('tells the figures of its charts in words, except in privacy mode', async () => {
  draw(390);
  await userEvent.click(screen.getByRole('tab', { name: 'Performance %' }));
  const readFigures = () =>
    within(screen.getByRole('list', { name: 'Performance %' }))
      .getAllByRole('listitem')
      .map((item) => item.textContent);
  // Oldest month first, although the data has it last; 2.44 is rounded to 2.4.
  expect(readFigures()).toEqual(['Dec 2024: Not available', 'Jan 2025: 2.4%']);
  act(() => useProductDataStore.getState().setPrivacyMode(true));
  expect(readFigures()).toEqual(['Dec 2024: Hidden', 'Jan 2025: Hidden']);
  expect(screen.getByTestId('gradient-mask-overlay')).toBeTruthy();
});

it('says on any screen when the bank may not show how the portfolio did', async () => {
  draw(1280, true);
  expect(screen.getByTestId('portfolio-card-message').textContent).toContain('currently unavailable');
  // The restriction replaces the charts, while the list of metrics keeps its figures. The minus is
  // the one meant for screen readers.
  expect(screen.getByText('13.4%', { exact: false }).textContent).toBe('-13.4%');
  await userEvent.click(screen.getByRole('button', { name: 'Collapse' }));
  // The selector leaves out the metric label, which is a dt; a p would be the subtitle of the
  // collapsed header.
  expect(screen.queryByText('3 months', { selector: 'p' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Expand' })).toBeTruthy();
});
