import { createUuid } from '@/services/crypto/createUuid';
import { loadTmxWebTag, TMX_PROFILE_TIMEOUT_MS } from './webTag';

const TmxProfilingStatus = {
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  IN_PROGRESS: 'IN_PROGRESS',
} as const;
type TmxProfilingStatus = (typeof TmxProfilingStatus)[keyof typeof TmxProfilingStatus];

interface TmxProfile {
  sessionId: string;
  profileStatus: TmxProfilingStatus;
}

interface TmxProfilingRecord extends TmxProfile {
  profileTimestamp: number;
  onProfileCompleted: () => void;
  onProfileTimeout: () => void;
}

/** Page ids by the route that they stand for. */
const TMX_PAGE_IDS: readonly (readonly [pageId: number, route: RegExp])[] = [
  [2000016, /^\/(pre-login|login)$/],
];

const PROFILE_LIFETIME_MS = 24 * 60 * 60 * 1000;

/** One for the page; the oldest record comes first. */
const tmxProfilingState: {
  profilingRecords: TmxProfilingRecord[];
  orgId?: string;
  server?: string;
  tagLoading?: Promise<void>;
} = { profilingRecords: [] };

function detectPageId(): number | undefined {
  const [path = ''] = window.location.hash.replace(/^#/, '').split('?');
  const pageId = TMX_PAGE_IDS.find(([, route]) => route.test(path))?.[0];
  console.log('detect pageId:', pageId);
  return pageId;
}

function completeProfile(sessionId: string): void {
  tmxProfilingState.profilingRecords
    .findLast((record) => record.sessionId === sessionId)
    ?.onProfileCompleted();
}

async function config(orgId: string, server: string): Promise<void> {
  window.tmx_profiling_complete = completeProfile;
  Object.assign(tmxProfilingState, { orgId, server, tagLoading: loadTmxWebTag() });
}

/** A profile that takes longer than 5 s is handed over as it is: callers send it like a complete one. */
async function profile(pageId?: number): Promise<TmxProfile> {
  console.log('Profiling started for page:', pageId);
  if (!window.threatmetrix) await tmxProfilingState.tagLoading;

  const { orgId, server, profilingRecords } = tmxProfilingState;
  const { threatmetrix } = window;
  if (!threatmetrix || !server || !orgId) {
    console.error('tmx profile failed due to web SDK not configed.');
    throw new Error('SDK not configed.');
  }

  return new Promise((resolve) => {
    const settle = () => resolve({ sessionId: record.sessionId, profileStatus: record.profileStatus });
    const record: TmxProfilingRecord = {
      sessionId: createUuid(),
      profileStatus: TmxProfilingStatus.IN_PROGRESS,
      profileTimestamp: Date.now(),
      onProfileCompleted() {
        record.profileStatus = TmxProfilingStatus.SUCCESS;
        settle();
      },
      onProfileTimeout: settle,
    };
    setTimeout(() => {
      if (record.profileStatus === TmxProfilingStatus.IN_PROGRESS) record.onProfileTimeout();
    }, TMX_PROFILE_TIMEOUT_MS);
    profilingRecords.push(record);
    threatmetrix.profile(server, orgId, record.sessionId, pageId ?? detectPageId());
  });
}

/** The newest profile of the last 24 hours, else one under way, else a new one. */
async function getSessionId(): Promise<string> {
  const { profilingRecords } = tmxProfilingState;
  const oldest = Date.now() - PROFILE_LIFETIME_MS;
  const known =
    profilingRecords.findLast(
      ({ profileStatus, profileTimestamp }) =>
        profileStatus === TmxProfilingStatus.SUCCESS && profileTimestamp > oldest,
    ) ?? profilingRecords.findLast(({ profileStatus }) => profileStatus === TmxProfilingStatus.IN_PROGRESS);
  return known?.sessionId ?? (await profile()).sessionId;
}

const tmxWebProfiler = { config, profile, getSessionId };

export const useTmxWebProfiler = () => tmxWebProfiler;
