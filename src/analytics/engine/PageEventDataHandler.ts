import { CUSTOMLINK_SPECIFIC_EVENTS, Events, OPERATION_EVENTS } from '../AnalyticsConstants';
import type { AnalyticsEventRule } from '../AnalyticsPageConfig';
import { initDataLayerApi } from '../data-layer/DataLayerApi';
import { type Fields, hasFields, isRecord } from '../fields';
import type { PlaceholderFunctionEvaluator } from '../placeholders/PlaceholderFunctionEvaluator';
import { getCtaPosition } from './ctaPosition';
import { detectCtaType } from './ctaType';
import type { EngineState } from './EngineState';
import { findCommonIds, getElementByCommonIds } from './elements';
import { doMergeArrayData } from './mergeArrayData';
import { collectTexts } from './pageRules';

/** Ids come from the page, so only plain ones may become part of an expression. */
const PLAIN_ID = /^[\w-]+$/;

/** Records in lists, and records in lists of those, are resolved too. */
const LIST_DEPTH = 2;

/** Completes the event that is about to be sent, and sends it. */
export class PageEventDataHandler {
  /** The data of the event, with its expressions unresolved. */
  private data: Fields = {};
  private configuredTexts: ReadonlySet<string> = new Set();
  private readonly state: EngineState;
  private readonly evaluator: PlaceholderFunctionEvaluator;

  constructor(state: EngineState, evaluator: PlaceholderFunctionEvaluator) {
    this.state = state;
    this.evaluator = evaluator;
  }

  /** Only texts that stand in the page configuration are evaluated, never what a client or a server wrote. */
  trustTextsOf(pageConfig: object): void {
    this.configuredTexts = collectTexts(pageConfig);
  }

  setPageConfigData(base: Fields, overlay: Fields = {}): void {
    this.data = doMergeArrayData(base, overlay);
  }

  /** Sends an event over the stored data. With a rule, that of a click lies over the event. */
  setPageEventData(event: Fields, rule?: AnalyticsEventRule): void {
    const eventName = String(event.eventName ?? '');
    const completed = this.complete(eventName, event, rule);
    if (!completed) return;
    this.setPageConfigData(this.data, completed);
    if (eventName) this.send(eventName);
  }

  /**
   * Sends the event of an element's rule. The rule's data is merged once: a click brings it along, and a second time
   * would double the lists inside lists.
   */
  sendRuleEvent(event: Fields, rule: AnalyticsEventRule): void {
    const isClick = OPERATION_EVENTS.includes(String(event.eventName));
    this.setPageConfigData(this.state.pageData, isClick ? {} : rule.data);
    this.setPageEventData(event, rule);
  }

  handleFormAbandonment(event: Fields): void {
    const formLastAccessedField = event.formLastAccessedField || this.state.lastAccessedField;
    this.setPageEventData({ ...this.data, ...event, formLastAccessedField });
    this.state.lastAccessedField = '';
  }

  handlePageNavigationEvents(event: Fields, pageData: Fields): void {
    this.setPageConfigData(pageData, event);
    if (hasFields(this.data)) this.setPageEventData(this.data);
  }

  private complete(eventName: string, event: Fields, rule?: AnalyticsEventRule): Fields | undefined {
    if (rule && OPERATION_EVENTS.includes(eventName)) {
      return rule.data && { ...this.describeClick(event, rule.analyticsID), ...rule.data };
    }
    const isClick = CUSTOMLINK_SPECIFIC_EVENTS.includes(eventName);
    if (!isClick && eventName !== Events.POPUP_VIEWED) return event;
    const { customLinkPosition, customLinkType } = this.data;
    const placed = {
      ...event,
      customLinkPosition: event.customLinkPosition || customLinkPosition,
      customLinkType: event.customLinkType || customLinkType,
    };
    return isClick ? this.describeClick(placed) : placed;
  }

  /** Adds the position and the type of the clicked element where the event lacks them. */
  private describeClick(event: Fields, analyticsId?: string): Fields {
    const id = analyticsId || this.state.analyticsId || findCommonIds();
    const element = id && getElementByCommonIds(id);
    if (!element) return event;
    return {
      ...event,
      customLinkPosition: event.customLinkPosition || getCtaPosition(this.state, id),
      customLinkType: event.customLinkType || detectCtaType(element),
    };
  }

  private send(eventName: string): void {
    const { context, startTime, delay } = this.state;
    const isResolved = context.enablePlaceholders === 'Y';
    const data = isResolved ? this.resolveRecord(this.data, LIST_DEPTH) : this.data;
    initDataLayerApi({ eventName, data, context, startTime, delay });
  }

  private resolveRecord(record: Fields, depth: number): Fields {
    const resolve = (value: unknown): unknown => {
      if (typeof value === 'string') return this.resolveText(value);
      if (!Array.isArray(value) || depth === 0) return value;
      return value.map((element) => (isRecord(element) ? this.resolveRecord(element, depth - 1) : element));
    };
    return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, resolve(value)]));
  }

  private resolveText(text: string): unknown {
    if (!this.configuredTexts.has(text)) return text;
    const { analyticsId, idTemplate } = this.state;
    const isExpression = this.evaluator.isExpression(text);
    const takesId = idTemplate !== '' && (!isExpression || PLAIN_ID.test(analyticsId));
    const ofElement = takesId ? text.replaceAll(idTemplate, () => analyticsId) : text;
    return isExpression ? this.evaluator.handleFunctions(ofElement) : ofElement;
  }
}
