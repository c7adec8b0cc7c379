import { isInsidePhoneApp, isIOSOrAndroidApp } from '@/services/bridge/hostKind';
import { Envs, isLocalMachine, isMember, MOCK_PORT } from './environment';
import { readUrlParam } from './urlParams';

/** What shows the page. The stand-in takes the phone app's place in development and browser tests. */
export type PageHost = 'browser' | 'stand-in' | 'phone-app' | 'harmony-app';

interface StartFacts extends Pick<Location, 'search' | 'hash' | 'port' | 'hostname' | 'protocol'> {
  host: PageHost;
  buildEnv: Envs;
}

/**
 * The environment that the application starts in. A release must not be talked into the mock or a test
 * environment by a link, so its address chooses only for a developer who serves the page to himself.
 */
export function chooseEnvironment({ host, buildEnv, ...address }: StartFacts): Envs {
  if (host === 'phone-app') return Envs.PROD;
  // Phone apps may serve their pages from "localhost" too.
  const isDeveloper =
    host !== 'harmony-app' && /^https?:$/.test(address.protocol) && isLocalMachine(address.hostname);
  if (buildEnv === Envs.PROD && !isDeveloper) return Envs.PROD;

  const named = readUrlParam(address, 'env');
  if (isMember(Envs, named)) return named;
  return address.port === MOCK_PORT ? Envs.MOCK : buildEnv;
}

export function getPageHost(): PageHost {
  if (window.zvBridge?.isStandIn) return 'stand-in';
  if (isIOSOrAndroidApp()) return 'phone-app';
  return isInsidePhoneApp() ? 'harmony-app' : 'browser';
}
