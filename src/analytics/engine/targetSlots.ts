import { ATEvents } from '../AnalyticsConstants';
import type { TargetSlot } from '../AnalyticsPageConfig';
import { initDataLayerApi } from '../data-layer/DataLayerApi';
import type { Fields } from '../fields';
import { host } from '../hostGlobals';
import type { EngineState } from './EngineState';

/** The bank's property at Adobe Target, the same in every market. */
const PROPERTY = '7d2c9e40-13ab-4f8e-b65d-0a9c3e71f2b8';

const isView = ({ event, qjdUrl, ferrowUrl }: TargetSlot): boolean =>
  event === ATEvents.GLOBAL_AT_VIEW_START && !qjdUrl?.trim() && !ferrowUrl?.trim();

/** Tells Adobe Target that the views of these slots begin. */
export function handleAtSlots(state: EngineState, slots: readonly TargetSlot[], data: Fields): void {
  const { context, startTime } = state;
  for (const { event: eventName } of slots.filter(isView)) {
    initDataLayerApi({ eventName, data, context, startTime }, true);
  }
}

/** Answers Adobe Target when it asks for the parameters of the page. */
export function offerTargetParameters(channel: string | undefined): void {
  host.targetPageParamsAll = () => {
    const isMobile = host.cordova || channel === 'DARE';
    return `at_property=${PROPERTY}&channel=${isMobile ? 'mobile' : 'ibanking'}`;
  };
}
