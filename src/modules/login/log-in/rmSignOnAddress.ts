import type { RmSsoEndpoint } from '../platform/rmSsoEndpoints';

/**
 * The address at which the bank's directory signs a relationship manager in. It leads back to the installation that
 * he came from.
 */
export function createRmSignOnAddress(endpoint: RmSsoEndpoint, pagePath: string): string {
  const relayState = new URL(endpoint.relayState);
  if (pagePath.includes('/dxapilot')) {
    relayState.pathname = relayState.pathname.replace('/dxa/', '/dxapilot/');
  }
  const address = new URL(endpoint.callLocalUrl);
  address.searchParams.set('idp', endpoint.idp);
  address.searchParams.set('relayState', relayState.href);
  return address.href;
}
