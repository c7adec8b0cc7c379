/*
 * Puts the centre of an element into words, by its share of the window's width and height at the
 * moment of the call, so scrolling can change the answer.
 */
import { DEF_POS_LIMIT } from '../AnalyticsConstants';
import type { PositionLimits } from '../ConfigurationService';
import type { EngineState } from './EngineState';
import { getElementByCommonIds } from './elements';

const hasLimits = (limits: object | undefined): limits is PositionLimits =>
  limits !== undefined && 'horzLimit' in limits && 'vertLimit' in limits;

/** Where an element stands in the window, such as "left bottom"; empty when there is none. */
export function getCtaPosition(
  { service, context }: EngineState,
  id: string,
  limits: Partial<PositionLimits> = {},
  element: Element | undefined = getElementByCommonIds(id),
): string {
  if (!element) return '';
  const { POS_LIMIT } = service.Constants;
  // Limits given by the caller replace a whole axis, not single bounds within it.
  const { horzLimit, vertLimit } = { ...(hasLimits(POS_LIMIT) ? POS_LIMIT : DEF_POS_LIMIT), ...limits };
  const { left, top, width, height } = element.getBoundingClientRect();
  const x = ((left + width / 2) / window.innerWidth) * 100;
  const y = ((top + height / 2) / window.innerHeight) * 100;

  // A bound belongs to the lower band: with bounds of 33 and 66, an element at left 600 and 100
  // wide in a window of 1000 has x = 65, which is "middle".
  const horizontal = x <= horzLimit.left ? 'left' : x <= horzLimit.middle ? 'middle' : 'right';
  const vertical = y <= vertLimit.top ? 'top' : y <= vertLimit.middle ? 'middle' : 'bottom';
  return context.singleCtaPosition === 'Y' ? vertical : `${horizontal} ${vertical}`;
}
