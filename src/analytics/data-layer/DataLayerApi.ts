import { PAGE_NAVIGATION_EVENTS } from '../AnalyticsConstants';
import { type Fields, firstFilled } from '../fields';
import { host } from '../hostGlobals';
import { PII_Utils } from '../masking/PII_Utils';
import { quietly } from '../quietly';
import { CEDDL_LAYOUT, DEFAULT_LAYOUT, TARGET_LAYOUT } from './layouts';
import { setBridgeContext, setLogging, syncEcidToBridge } from './nativeSync';
import type { TrackedEvent } from './TrackedEvent';

const debug: { screenName?: string; delay?: number } = {};

/** Lets a developer delay the records of one screen, and see why the phone app isn't told. */
export function offerDebugOperations(): void {
  const setDebugTimeout = (screenName: string, delay: number) => Object.assign(debug, { screenName, delay });
  host.analytics = { debug: { setDebugTimeout, setLogging } };
}

/** Turns an event into a record of the tag manager's data layer. */
export function initDataLayerApi(event: TrackedEvent, isTargetView = false): void {
  quietly(() => {
    host.adobeDataLayer ??= [];
    if (PAGE_NAVIGATION_EVENTS.includes(event.eventName)) trim(host.adobeDataLayer, event.context);
    const record = buildRecord(event, isTargetView);
    syncEcidToBridge();
    setBridgeContext(record);
    const push = () => quietly(() => host.adobeDataLayer?.push(PII_Utils.decorator(record)));
    const delay = chooseDelay(event);
    if (delay) setTimeout(push, delay);
    else push();
  });
}

/** Keeps the newest entries: as many as the market says, else one. */
function trim(dataLayer: unknown[], { clearDataLayer }: Fields): void {
  const kept = Number(clearDataLayer || 1);
  if (dataLayer.length > kept) dataLayer.splice(0, dataLayer.length - kept);
}

function buildRecord(event: TrackedEvent, isTargetView: boolean): Fields {
  const isCeddl = String(event.context.payloadStructure).toLowerCase() === 'ceddl';
  const layout = isCeddl ? CEDDL_LAYOUT : DEFAULT_LAYOUT;
  const record = {};
  for (const build of isTargetView ? TARGET_LAYOUT : layout) {
    quietly(() => Object.assign(record, build(event)));
  }
  return record;
}

/** Zero, also as a text, pushes at once whatever the market says. */
function chooseDelay({ data, context, delay }: TrackedEvent): number {
  const isDebugged = debug.delay && debug.screenName?.toLowerCase() === String(data.screenName).toLowerCase();
  const chosen = isDebugged ? debug.delay : firstFilled(delay === 0 ? '0' : delay, context.triggerDelay);
  return Number(chosen) || 0;
}
