import { ANALYTICS_ID, INAPP_EVENT_TYPE } from '../AnalyticsConstants';
import type { AnalyticsEventRule, InAppEvent } from '../AnalyticsPageConfig';
import type { EngineState } from './EngineState';
import { getAnalyticsAttribute } from './elements';
import { findPageEvents } from './pageRules';

export interface MatchedRule extends AnalyticsEventRule {
  /** The element's own id in place of the rule's template. */
  analyticsID: string;
  /** The rule's id as it is written, when it stands for many. */
  idTemplate: string;
  appsFlyerConfig?: InAppEvent;
}

const BRACES = /\{[^}]*\}_?/;
const INDEX = /_[a-zA-Z0-9-]+_?/;

const isDynamic = (rule: AnalyticsEventRule, element?: Element): boolean =>
  rule.useDynamicAnalyticsID === true &&
  getAnalyticsAttribute(element, ANALYTICS_ID.DISABLE_ANALYTICS) !== 'true';

/** The id that a rule stands for in front of an element: "card_{index}" is "card_3" for the third card. */
export function resolveRuleAnalyticsId(rule: AnalyticsEventRule, id: string, element?: Element): string {
  const ruleId = rule.analyticsID ?? '';
  if (!ruleId || !isDynamic(rule, element)) return ruleId;
  const [prefix = ''] = ruleId.split('{');
  const isSameKind = id.includes(prefix) && ruleId.split(BRACES)[1] === id.split(INDEX)[1];
  return isSameKind ? id : prefix;
}

function findMatch(
  rules: readonly AnalyticsEventRule[],
  id: string,
  element?: Element,
): MatchedRule | undefined {
  const rule = rules.find((candidate) => resolveRuleAnalyticsId(candidate, id, element) === id);
  if (!rule) return undefined;
  const idTemplate = isDynamic(rule, element) ? (rule.analyticsID ?? '') : '';
  return { ...rule, analyticsID: id, idTemplate };
}

/** The rule for an element: the page's own, else that of all pages. */
export function findOperationRule(
  state: EngineState,
  id: string,
  element?: Element,
): MatchedRule | undefined {
  const { pageConfig, path } = state;
  const ofPage = findMatch(findPageEvents(pageConfig, path)?.operation ?? [], id, element);
  const general = (pageConfig?.globalEvents?.operation ?? []).filter(
    ({ options }) => !options?.listOfSuppressingRoutes?.includes(path),
  );
  const matched = ofPage?.data ? ofPage : (findMatch(general, id, element) ?? ofPage);
  return matched && ofPage?.eventType === INAPP_EVENT_TYPE
    ? { ...matched, appsFlyerConfig: ofPage }
    : matched;
}
