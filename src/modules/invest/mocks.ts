/*
 * Answers the module's requests with invented data when the mock services are in use. The handlers
 * are looked up by path, and those under the wealth base path wrap their data with succeed, while
 * the other two use accept. Nothing is written to the store here.
 */
import { BASE_PATH } from '@/modules/shared/api';
import { succeed } from '@/modules/shared/mockSuccess';
import type { MockConfig, MockHandler } from '@/services/mock/records';
import { accept, readRequest } from '@/services/private-bank/mockEnvelopes';
import { API_PATHS, type PortfolioSelectorAnswer, type SsoTokenAnswer, type WealthOffer } from './api';
import { createMockCatalogue, locatePicture } from './mockCatalogue';

/**
 * The token is made from the portfolio in the request, so a caller can see which one was sent.
 */
const signOn: MockHandler = (_store, { requestBody }) => {
  const { portfolio } = readRequest<{ portfolio: string }>(requestBody);
  return accept<SsoTokenAnswer>({
    ssoToken: `mock-token-${portfolio}`,
    onlineEqtUrl: 'https://trading.bank.example/sign-on',
    trackingId: 'mock-visit-1',
  });
};

const OFFERS = [
  ['Funds', 'No entry fee on <b>selected funds</b> this quarter', 'See our views', 'chart'],
  ['Deposits', 'Lock in <b>preferential rates</b> for six months', 'Learn more', 'coins'],
  ['Legacy', 'Plan your <b>succession</b> with our specialists', 'Read the guide', 'tree'],
  ['Review', 'Your <b>yearly portfolio review</b> is due', 'Prepare for it', undefined],
] as const;

/**
 * Only the first offer leads to the market views, the others to the wealth library. Ranks start at
 * 1, and the last offer has no picture, so its imageURL is undefined.
 */
const createOffers = (): WealthOffer[] =>
  OFFERS.map(([title, message, label, picture], index) => ({
    title,
    message,
    imageURL: picture && locatePicture(picture),
    primarycta: { label },
    clickThroughURL: `duradaze://landing/invest/${index === 0 ? 'tarsel' : 'wealth-needs'}-content-list`,
    feedback: { name: title, interactionId: 'mock-wealth-offers', rank: index + 1, placement: 'invest_tab' },
  }));

/** The insurance partner's tokens are among the shared answers, with the other single sign-ons. */
export const investMockConfig: MockConfig = {
  [API_PATHS.getPortfolioSelector]: () =>
    accept<PortfolioSelectorAnswer>({ portfolioData: ['HK310774-1', 'HK310774-2', 'SN204518-1'] }),
  [API_PATHS.getSSOToken]: signOn,
  // The catalogue is built inside the handler, so each request gets a new one.
  [BASE_PATH.WEALTH + API_PATHS.qjd]: (...call) => succeed(createMockCatalogue())(...call),
  [BASE_PATH.WEALTH + API_PATHS.wealthOffers]: (...call) => succeed({ offers: createOffers() })(...call),
};
