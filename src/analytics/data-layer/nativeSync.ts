import { BRIDGE_ERROR_MESSAGE } from '../AnalyticsConstants';
import { type Fields, follow } from '../fields';
import { host } from '../hostGlobals';

/** What the phone app was told since the page was opened. */
export const bridgeSyncFlags = { ecid: false, context: false, contextWithId: false };

let isLogging = false;

/** For developers: raises an error when the phone app can't be told, in place of silence. */
export function setLogging(isOn: boolean): void {
  isLogging = isOn;
}

type Operation = 'syncECID' | 'setContext' | 'syncEntryPoint';

function callBridge(operation: Operation, value: unknown): void {
  const service = host.zvBridge?.analytics;
  if (!service?.[operation] && isLogging) throw new Error(BRIDGE_ERROR_MESSAGE);
  const answer = service?.[operation]?.(value);
  if (answer instanceof Promise) answer.catch(() => undefined);
}

function tell(failure: string, run: () => void): void {
  try {
    run();
  } catch {
    if (isLogging) throw new Error(failure);
  }
}

function readEcidCookie(orgId: string): string {
  return decodeURIComponent(host._satellite?.cookie?.get(`AMCV_${orgId}`) ?? '');
}

/** Tells the phone app by which id the tag manager knows the visitor, once. */
export function syncEcidToBridge(): void {
  const orgID = host._satellite?.company?.orgId;
  if (bridgeSyncFlags.ecid || !orgID) return;
  tell('Error while passing ECID to bridge', () => {
    const ECID = readEcidCookie(orgID);
    if (!ECID) return;
    callBridge('syncECID', { orgID, ECID });
    bridgeSyncFlags.ecid = true;
  });
}

const CONTEXT_SOURCES = {
  customeranalyticsid: ['user', 'userInfo', 'userID'],
  env: ['page', 'pageInfo', 'libDetails'],
  lang: ['page', 'attributes', 'language'],
  entrypoint: ['user', 'userInfo', 'entryPoint'],
  platform: ['page', 'attributes', 'platform'],
  cid: ['campaign', 'external', 'campaignValue'],
  intcid: ['campaign', 'internal', 'campaignValue'],
  usertype: ['user', 'userInfo', 'userType'],
};

function buildBridgeContext(record: Fields): Record<string, string> {
  const entries = Object.entries(CONTEXT_SOURCES).map(([name, path]) => [
    name,
    String(follow(record, path) ?? ''),
  ]);
  return Object.fromEntries(entries);
}

/** Tells the phone app who uses which page: with the first record, and once more when the client is known. */
export function setBridgeContext(record: Fields): void {
  const context = buildBridgeContext(record);
  const hasId = Boolean(context.customeranalyticsid);
  const isNews = !bridgeSyncFlags.context || (hasId && !bridgeSyncFlags.contextWithId);
  if (!isNews || !Object.values(context).some(Boolean)) return;
  tell('Error while setting context parameters', () => {
    callBridge('setContext', context);
    bridgeSyncFlags.context = true;
    bridgeSyncFlags.contextWithId ||= hasId;
  });
}

export function syncEntryPointToBridge(entryPoint: string): void {
  if (!entryPoint) return;
  tell('Error while passing entryPoint to bridge', () => callBridge('syncEntryPoint', entryPoint));
}
