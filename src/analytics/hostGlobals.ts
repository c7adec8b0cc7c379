import type { Fields } from './fields';

type Callback = (...values: unknown[]) => void;

/** The phone app's host of plug-ins. Its presence marks a page inside the app. */
interface PluginHost {
  platformId: string;
  exec: (success: Callback, failure: Callback, service: string, action: string, values: unknown[]) => void;
}

interface HostGlobals {
  /** The tag manager's client data layer. */
  adobeDataLayer?: unknown[];
  /** The tag manager itself. */
  _satellite?: {
    environment?: { stage?: string };
    company?: { orgId?: string };
    cookie?: { get: (name: string) => string | undefined };
  };
  /** Adobe Target asks it for the parameters of the page. */
  targetPageParamsAll?: () => string;
  cordova?: PluginHost;
  zvBridge?: { analytics?: Readonly<Record<string, ((value: unknown) => unknown) | undefined>> } | null;
  analyticscontext?: Fields;
  appInfo?: Fields;
  /** The library's operations for developers. */
  analytics?: object;
}

/** What the tag manager and the phone app put into the page, as far as the library knows them. */
export const host = window as unknown as HostGlobals;
