import { act } from '@testing-library/react';
import type { ReactNode } from 'react';
import { vi } from 'vitest';
import { AdobeAnalyticsContext, type AnalyticsEventData } from '@/analytics/AnalyticsContext';
import { holdingsTexts } from '@/modules/holdings/locales/holdingsTexts';
import { clearOffersCache } from '@/modules/offers/core/clearOffersCache';
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { ModuleName } from '@/services/configuration/moduleName';
import type { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useTrackingStore } from '@/services/tracking/useTrackingStore';
import { type RenderOptions, renderInModule, type TestedModule } from './renderInModule';

const offers: TestedModule = {
  name: ModuleName.OFFERS,
  texts: holdingsTexts,
  clearCache: clearOffersCache,
  stores: [useOffersFeedbackStore, useTrackingStore],
};

interface Watch {
  element: Element;
  report: (entries: object[]) => void;
  threshold: unknown;
}

/** Takes the place of the browser's observer; `reportSeen` tells those who watch with a threshold. */
function fakeObserver() {
  const watches = new Set<Watch>();
  class Observer {
    #own: Watch[] = [];
    constructor(
      private readonly report: Watch['report'],
      private readonly options: IntersectionObserverInit = {},
    ) {}
    observe(element: Element) {
      const watch = { element, report: this.report, threshold: this.options.threshold };
      this.#own.push(watch);
      watches.add(watch);
    }
    disconnect() {
      for (const watch of this.#own) watches.delete(watch);
    }
  }
  vi.stubGlobal('IntersectionObserver', Observer);
  return (threshold: number, isIntersecting = true, within: Element = document.body) =>
    act(() => {
      for (const watch of [...watches]) {
        if (watch.threshold === threshold && within.contains(watch.element))
          watch.report([{ isIntersecting }]);
      }
    });
}

/** Draws offers on a screen with the holdings' texts. `tracked` is what analytics have heard at once. */
export function renderInOffers(content: ReactNode, options?: RenderOptions) {
  const tracked: AnalyticsEventData[] = [];
  const analytics = {
    adobeAnalyticsCall: (event: AnalyticsEventData) => void tracked.push(event),
    getCtaPosition: (analyticsId: string) => `at ${analyticsId}`,
  };
  const provide = (node: ReactNode) => (
    <AdobeAnalyticsContext value={analytics}>{node}</AdobeAnalyticsContext>
  );
  const reportSeen = fakeObserver();
  const { container, rerender } = renderInModule(offers, provide(content), options);
  return { container, tracked, reportSeen, redraw: (node: ReactNode) => rerender(provide(node)) };
}

/** What waits for its upload, each as "<name> <outcome>". */
export const listFeedback = () =>
  useOffersFeedbackStore.getState().feedbackQueue.map(({ name, outcome }) => `${name} ${outcome}`);

/** The views that wait for their batch. */
export const listViews = () => useTrackingStore.getState().debouncedEventMapQueue.bannerView ?? [];

/** The payloads of an event from now on. */
export function listenTo(eventType: AppEvent): unknown[] {
  const heard: unknown[] = [];
  EventBus.getInstance().on(eventType, (...[payload]: unknown[]) => heard.push(payload));
  return heard;
}
