/*
 * Checks which element ids a rule's template answers to when dynamic ids are switched on.
 */
import { expect, it } from 'vitest';
import { resolveRuleAnalyticsId } from './operationRules';

it.each([
  ['bottomBarItem_{index}', 'bottomBarItem_2', true],
  ['bottomBarItem_{index}', 'bottomBarItem_10', true],
  ['bottomBarItem_{index}', 'bottomBarItem_2_x', false],
  ['bottomBarItem_{index}', 'bottomBarItem_my card', false],
  ['card_{index}_title', 'card_3_title', true],
  ['card_{index}_title', 'card_3', false],
  ['singleActionWidget', 'singleActionWidget', true],
  ['singleActionWidget', 'singleActionWidget_2', false],
])('lets the rule %s answer to %s: %s', (analyticsID, id, isMatch) => {
  // A mismatch returns the text before the brace: "bottomBarItem_2_x" leaves "x" after its index,
  // so the answer is "bottomBarItem_", which differs from the id.
  expect(resolveRuleAnalyticsId({ analyticsID, useDynamicAnalyticsID: true }, id) === id).toBe(isMatch);
});
