import { act, screen } from '@testing-library/react';
import { Route, Routes } from 'react-router';
import { AdobeAnalyticsContext, type AnalyticsEventData } from '@/analytics/AnalyticsContext';
import { paymentConfig } from '@/modules/activities/config';
import { PaymentHubLanding } from '@/modules/payment-hub/landing/PaymentHubLanding';
import { paymentHubLocales } from '@/modules/payment-hub/locales/en';
import { clearPaymentCache } from '@/modules/payment-hub/stores/useClearPaymentCache';
import { ModuleName } from '@/services/configuration/moduleName';
import { restAccepted, restRefused } from './fakeBackEnd';
import { type RenderOptions, renderInModule, type TestedModule } from './renderInModule';

export const paymentHubModule: TestedModule = {
  name: ModuleName.PAYMENT,
  texts: paymentHubLocales,
  config: paymentConfig,
  clearCache: clearPaymentCache,
};

const pages = (
  <Routes>
    <Route path="/landing/payment" element={<PaymentHubLanding />} />
    <Route path="*" element={null} />
  </Routes>
);

/** The hub's landing; every other address shows nothing. */
export function renderInPaymentHub(options: RenderOptions = {}) {
  const reported: AnalyticsEventData[] = [];
  const analytics = { adobeAnalyticsCall: (event: AnalyticsEventData) => void reported.push(event) };
  const content = <AdobeAnalyticsContext value={analytics}>{pages}</AdobeAnalyticsContext>;
  renderInModule(paymentHubModule, content, { path: '/landing/payment', ...options });
  return { reported };
}

/** Answers of the hub's back end. */
export const refusal = (description?: string) => restRefused({ code: 'E1', description });
export const payments = (title: string, more: object = {}) =>
  restAccepted({ transactions: [{ title }], ...more });

export const getBodies = (sent: readonly { body: string | undefined }[]) =>
  sent.map(({ body }) => JSON.parse(body ?? ''));

export async function chooseTab(name: string): Promise<void> {
  const tab = await screen.findByRole('tab', { name });
  await act(async () => tab.click());
}

/** Lets a late answer arrive and be taken in. */
export const letArrive = (arrive: () => void) =>
  act(async () => {
    arrive();
    await new Promise((resolve) => setTimeout(resolve));
  });
