import type { SoftLandingPlacement } from './softLandingLayout';

const MENU = '[data-testid="sidebar-web"]';

interface SoftLandingStep {
  /** Of its texts. */
  key: string;
  /** Selector of what it points at; of several elements it takes them all together. */
  target: string;
  placement: SoftLandingPlacement;
}

export const SOFT_LANDING_STEPS: readonly SoftLandingStep[] = [
  { key: 'first', target: `${MENU} [data-path]`, placement: 'left' },
  { key: 'second', target: '[data-testid="portfolio-performance-card-web"]', placement: 'top' },
  { key: 'third', target: '[data-testid="quick-links-web"]', placement: 'top' },
  { key: 'fourth', target: `${MENU} [data-path="/landing/payment"]`, placement: 'left' },
  { key: 'fifth', target: `${MENU} [data-path="/landing/invest"]`, placement: 'left' },
  { key: 'sixth', target: `${MENU} [data-path="/landing/servicing"]`, placement: 'left' },
];
