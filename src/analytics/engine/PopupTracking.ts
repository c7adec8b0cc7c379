/*
 * Sends a view when the "open" attribute of a watched pop-up changes, or when a caller hands in a
 * view event with its own data. Both ways look up the rule by id, which also writes the id, delay
 * and template into the shared state, and pass the rule to the data handler. A pop-up marked with
 * an error event goes through the page tracking instead, together with the error text found inside
 * it.
 */
import { ANALYTICS_ID, ERROR_EVENTS, Events, POPUP_TAG } from '../AnalyticsConstants';
import { type Fields, follow, isRecord } from '../fields';
import { quietly } from '../quietly';
import type { EngineState } from './EngineState';
import { findOperationRule, type MatchedRule } from './operationRules';
import type { PageEventDataHandler } from './PageEventDataHandler';
import type { PageEventTracking } from './PageEventTracking';

/** What the library's window events carry, as fields of the event itself. */
export interface ViewEvent {
  analyticsID?: string;
  /** Takes the place of "${path}" in the texts of the rule. */
  analyticsData?: Fields;
}

const ERROR_TYPES: Readonly<Record<string, string>> = {
  [Events.FORM_ERROR]: 'form error',
  [Events.MODULE_ERROR]: 'module error',
};

const getEventErrorType = (eventName: string): string => ERROR_TYPES[eventName] ?? 'page error';

/** Puts the data of a view event into the texts of a rule, at any depth. Throws when a part of it is missing. */
function fillTexts(value: unknown, data: Fields): unknown {
  if (typeof value === 'string') {
    // For "${card.name}", the data { card: { name: 'Gold' } } gives "Gold" and { card: {} } gives
    // an empty text, but {} throws because the parent is missing. The result of a replacer
    // function is inserted literally, so a "$&" in the data has no special meaning.
    return value.replace(/\$\{([^}]*)\}/g, (_, path: string) => {
      const names = path.split('.');
      if (!isRecord(follow(data, names.slice(0, -1)))) throw new Error(`The view event has no ${path}`);
      return String(follow(data, names) ?? '');
    });
  }
  if (Array.isArray(value)) return value.map((element) => fillTexts(element, data));
  return isRecord(value) ? fillRecord(value, data) : value;
}

/**
 * Builds new records throughout, so the rule in the page configuration keeps its unfilled texts
 * for the next view event.
 */
const fillRecord = (record: Fields, data: Fields): Fields =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, fillTexts(value, data)]));

/** Reports pop-ups that open, and views that callers outside the library announce. */
export class PopupTracking {
  private observer: MutationObserver | undefined;
  private readonly state: EngineState;
  private readonly handler: PageEventDataHandler;
  private readonly pageEvents: PageEventTracking;

  constructor(state: EngineState, handler: PageEventDataHandler, pageEvents: PageEventTracking) {
    this.state = state;
    this.handler = handler;
    this.pageEvents = pageEvents;
  }

  /** Watches the pop-ups that are in the document now; none when the provider has gone. */
  addPopupTracking(): void {
    // Without this, a second call would leave two observers that each report the same opening. It
    // stands before the check below so that watching also stops once the provider has gone.
    this.observer?.disconnect();
    if (this.state.life?.aborted) return;
    this.observer = new MutationObserver((changes) => {
      // A pop-up that changed several times in one batch is handled once, by its attribute as it
      // is now: opened and closed again counts as closed.
      const changed = new Set(changes.map(({ target }) => target));
      for (const popup of changed) if (popup instanceof Element) quietly(() => this.handleChange(popup));
    });
    for (const popup of document.querySelectorAll(POPUP_TAG)) {
      // Only changes are reported, so a pop-up that is open already stays silent until the
      // attribute is set again.
      this.observer.observe(popup, { attributeFilter: ['open'] });
    }
  }

  handlePopupViewed(popupId: string): void {
    const rule = this.findSendingRule(popupId);
    if (!rule) return;
    const { eventName, popupName, modalName } = rule.data;
    // A rule without a name enters undefined, which a later click takes before any older name.
    this.state.popupNames.popupName.set(popupId, popupName);
    this.state.popupNames.modalName.set(popupId, modalName);
    // The event name is enough here, since sendRuleEvent merges the rule's data itself.
    this.handler.sendRuleEvent({ eventName }, rule);
  }

  handleAnalyticsViewEvent({ analyticsID = '', analyticsData = {} }: ViewEvent): void {
    const rule = this.findSendingRule(analyticsID);
    if (!rule) return;
    // The handler evaluates a text only if it equals a configured one, and compares it in the
    // filled form made here.
    const data = fillRecord(rule.data, analyticsData);
    this.handler.sendRuleEvent({ eventName: data.eventName }, { ...rule, data });
  }

  /** The error that a pop-up, or the page, shows. */
  setServerError(element: Element | undefined, eventName: string): Fields[] {
    const { service } = this.state;
    const texts = (service.Constants.SERVER_ERROR_SELECTORS ?? []).map(
      (selector) => (element ?? document).querySelector(selector)?.textContent,
    );
    // The order of the selectors decides, not the order in the document: with undefined, '' and
    // 'Card declined' found, the third is reported. When nothing is found, the list still holds
    // one empty record.
    const errorDescription = texts.find(Boolean);
    if (!errorDescription) return [{}];
    const errorCode = service.getErrorCode(errorDescription) || 'na';
    return [{ errorCode, errorField: 'na', errorDescription, errorType: getEventErrorType(eventName) }];
  }

  private handleChange(popup: Element): void {
    const popupId = popup.getAttribute(ANALYTICS_ID.POPUP);
    if (!popupId) return;
    // Only the exact value "true" means open; a bare "open" attribute counts as closed.
    if (popup.getAttribute('open') !== 'true') {
      // Deleting the id lets a pop-up that opens again become the newest, as setting an existing
      // key would keep its old place.
      for (const names of Object.values(this.state.popupNames)) names.delete(popupId);
      return;
    }
    const eventName = popup.getAttribute(ANALYTICS_ID.EVENT) ?? '';
    if (ERROR_EVENTS.includes(eventName)) {
      // Must precede the call, which uses this id while it sends and empties it afterwards.
      this.state.analyticsId = popupId;
      const errorDetails = this.setServerError(popup, eventName);
      this.pageEvents.processPageEvent({ eventName, errorDetails });
    } else this.handlePopupViewed(popupId);
  }

  private findSendingRule(id: string): (MatchedRule & { data: Fields }) | undefined {
    const rule = findOperationRule(this.state, id);
    // These fields are written even without a rule, so nothing of the element before remains.
    this.state.analyticsId = id;
    this.state.delay = rule?.eventDelay;
    this.state.idTemplate = rule?.idTemplate ?? '';
    if (!rule?.data?.eventName || rule.manualTrigger) return undefined;
    return { ...rule, data: rule.data };
  }
}
