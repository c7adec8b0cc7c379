import { type ConfigSection, FlagValue } from '@/services/environment/configEntry';

/** The "core" section of the retail business unit. Intervals are seconds. */
export const coreConfig = {
  kopaPollingOffsetTime: { value: '60' },

  idleWarningInterval: { value: '150' },
  idleLogoutInterval: { value: '180' },
  idleBackgroundInterval: { value: '180' },
  rmIdleWarningInterval: { value: '870' },
  rmIdleLogoutInterval: { value: '900' },
  rmIdleBackgroundInterval: { value: '900' },
  idleWebWarningInterval: { value: '270' },
  idleWebLogoutInterval: { value: '300' },
  idleWebBackgroundInterval: { value: '300' },

  /** Paths separated by commas, without blanks; each shows the coming-soon page in its place. */
  comingSoonPaths: { value: '' },
  enableChat: { value: FlagValue.Y, markets: { cn: { value: FlagValue.N } } },
  enableBell: { value: FlagValue.Y, markets: { cn: { value: FlagValue.N } } },

  // Known to deployments, read by no screen.
  channel: { value: 'HXNVRD' },
  cslClientVersion: { value: '2' },
  cslTenantId: { value: '', markets: { in: { value: 'VUVEV' }, ae: { value: 'DARE' } } },
  cslPollingOffsetTime: { value: '60' },
} satisfies ConfigSection;

/** The "core" section of the small-business unit. */
export const smeCoreConfig = {
  idleWarningInterval: { value: '540' },
  idleLogoutInterval: { value: '600' },
  idleBackgroundInterval: { value: '60' },
} satisfies ConfigSection;
