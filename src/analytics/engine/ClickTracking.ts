/*
 * Turns a click on the page into an analytics event. The listener resolves the clicked target to
 * an id and a rule, writes both into the shared engine state, and then either leaves the event to
 * the screen or hands it to the data handler, which reads that state again while it completes and
 * sends the event. Pop-up names and the last touched form field live there too, so a click is
 * described partly by what came before it.
 */
import { ANALYTICS_ID, Events } from '../AnalyticsConstants';
import type { Fields } from '../fields';
import { getCtaPosition } from './ctaPosition';
import type { EngineState } from './EngineState';
import { checkWithCommonIds, findCtaElement, getAnalyticsAttribute } from './elements';
import { setAppsFlyerInAppEvents } from './inAppEvents';
import { findLastAccessedFieldText, isLastAccessedFieldTarget } from './lastAccessedField';
import { findOperationRule, type MatchedRule } from './operationRules';
import type { PageEventDataHandler } from './PageEventDataHandler';
import type { PageEventTracking } from './PageEventTracking';
import { findPageEvents } from './pageRules';

const ABANDONMENT_EVENTS: readonly unknown[] = [Events.FORM_ABANDONMENT, Events.FORM_ABANDON];

/** Takes the newest entry out of a map. */
function takeNewest(names: Map<string, unknown>): unknown {
  // A map keeps the order of insertion, so the last entry is the newest: with a and then b inside,
  // b's name is returned and a stays for the next call. An empty map gives undefined and is left
  // alone.
  const [id, name] = [...names].at(-1) ?? [];
  if (id !== undefined) names.delete(id);
  return name;
}

/** Reports the clicks on marked elements, by the rules of the page configuration. */
export class ClickTracking {
  private readonly state: EngineState;
  private readonly handler: PageEventDataHandler;
  private readonly pageEvents: PageEventTracking;

  constructor(state: EngineState, handler: PageEventDataHandler, pageEvents: PageEventTracking) {
    this.state = state;
    this.handler = handler;
    this.pageEvents = pageEvents;
  }

  /** Must run before the screen's own handler, whose calls build on what is noted here. */
  globalClickListener({ target }: Event): void {
    if (!(target instanceof Element)) return;
    const { state } = this;
    const id = checkWithCommonIds((attribute) => getAnalyticsAttribute(target, attribute)) ?? '';
    const rule = id ? findOperationRule(state, id, target) : undefined;
    // From here the state is overwritten even when no rule was found, so that the data, delay and
    // template of an earlier click cannot slip into the next event.
    state.startTime = performance.now();
    state.clickRuleData = {};
    state.analyticsId = id;
    state.idTemplate = rule?.idTemplate ?? '';
    state.delay = rule?.eventDelay;
    if (rule?.manualTrigger) this.leaveToScreen(rule.data);
    else if (rule) this.sendClick(target, rule);
    // Comes after the sending, because an abandonment event must name the field touched before
    // this click, and handleFormAbandonment empties that field when it is done.
    this.noteField(target);
  }

  private leaveToScreen(data: Fields = {}): void {
    if (data.lastAccessedField) this.state.lastAccessedField = String(data.lastAccessedField);
    // Stays in the state until the screen's own call for an element event puts it under its data
    // and empties it, or until the next click.
    this.state.clickRuleData = data;
  }

  private sendClick(target: Element, rule: MatchedRule): void {
    const { state } = this;
    const { data, analyticsID: id, appsFlyerConfig } = rule;
    if (data?.eventName) {
      if (ABANDONMENT_EVENTS.includes(data.eventName)) {
        // handleFormAbandonment spreads the handler's stored data under the event, so the store
        // must first hold this page and this rule instead of the event before.
        this.handler.setPageConfigData(state.pageData, data);
        this.handler.handleFormAbandonment({ ...data, formLastAccessedField: state.lastAccessedField });
      } else {
        this.pageEvents.forgetFormSubmit();
        this.handler.sendRuleEvent(this.describeClick(target, id, data), rule);
      }
    }
    // Does not depend on the event name: a rule without one can still send its in-app events.
    if (appsFlyerConfig && state.configs.INAPP_EVENTS_ENABLED === 'Y')
      setAppsFlyerInAppEvents(appsFlyerConfig);
  }

  /** What the page tells of a click where the rule is silent. */
  private describeClick(target: Element, id: string, data: Fields): Fields {
    const { state } = this;
    const { popupName, modalName } = state.popupNames;
    const special = state.service.handleAppSpecialCases?.({}, data, id);
    // Later entries win over the special cases. Taking a pop-up name also removes it from the
    // shared map, so this happens only where the rule has no name of its own.
    return {
      ...special,
      eventName: data.eventName,
      ...(!data.popupName && { popupName: takeNewest(popupName) }),
      ...(!data.modalName && { modalName: takeNewest(modalName) }),
      ...(!data.customLinkText && { customLinkText: getAnalyticsAttribute(target, ANALYTICS_ID.CTA_TEXT) }),
      ...(!data.customLinkPosition && {
        customLinkPosition: getCtaPosition(state, id, {}, findCtaElement(target)),
      }),
    };
  }

  /** Remembers the form field that was touched, for a form that is left unfinished. */
  private noteField(target: Element): void {
    const { state } = this;
    if (!isLastAccessedFieldTarget(target, state.service)) return;
    const rules = findPageEvents(state.pageConfig, state.path)?.operation ?? [];
    // A field without a usable text keeps the one remembered before.
    state.lastAccessedField = findLastAccessedFieldText(target, rules) || state.lastAccessedField;
  }
}
