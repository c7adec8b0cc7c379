import { host } from '../hostGlobals';

/** Adds the tag manager's script to the page, once. */
export function addLaunchScript(address: string | undefined, nonce: string | undefined): void {
  if (!address) return;
  const script = document.createElement('script');
  script.async = true;
  script.src = address;
  if ([...document.scripts].some(({ src }) => src === script.src)) return;
  if (nonce) script.setAttribute('nonce', nonce);
  document.head.append(script);
}

/** The version of the phone app, in the words of whichever record the host offers. */
export function readAppVersion(): string | undefined {
  const appId = host.analyticscontext?.appid;
  if (typeof appId === 'string') return appId;
  const { appName = '', appVersion = '', buildVersion = '' } = host.appInfo ?? {};
  if (!appName && !appVersion && !buildVersion) return undefined;
  return `${appName} ${appVersion} (${buildVersion})`.trim();
}
