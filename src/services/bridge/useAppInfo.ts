import type { AppInfo } from './records';

/** The phone app's name and versions; all absent in a browser. */
export function useAppInfo(): Partial<AppInfo> {
  const { appName, appVersion, buildVersion, packageName } = window.appInfo ?? {};
  return { appName, appVersion, buildVersion, packageName };
}
