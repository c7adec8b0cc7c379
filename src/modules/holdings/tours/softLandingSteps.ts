const MENU = '[data-testid="sidebar-web"]';

interface SoftLandingStep {
  /** Of its texts. */
  key: string;
  /** Selector of what it points at; of several elements it takes them all together. */
  target: string;
  /** The panel stands beside entries of the menu, and above everything else. */
  isInMenu: boolean;
}

export const SOFT_LANDING_STEPS: readonly SoftLandingStep[] = [
  { key: 'first', target: `${MENU} [data-path]`, isInMenu: true },
  { key: 'second', target: '[data-testid="portfolio-performance-card-web"]', isInMenu: false },
  { key: 'third', target: '[data-testid="quick-links-web"]', isInMenu: false },
  { key: 'fourth', target: `${MENU} [data-path="/landing/payment"]`, isInMenu: true },
  { key: 'fifth', target: `${MENU} [data-path="/landing/invest"]`, isInMenu: true },
  { key: 'sixth', target: `${MENU} [data-path="/landing/servicing"]`, isInMenu: true },
];
