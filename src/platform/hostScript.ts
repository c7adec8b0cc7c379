import { safeSessionStorage } from '@/services/browserStorage';
import { installBrowserVendors } from './browserVendors';
import { installHost, isHostKind } from './installHost';

const REMEMBERED_KIND = 'phone-host:kind';

/** The address parameter `host` chooses for the whole tab; any other value than a phone's leads back to a browser. */
const kind =
  new URLSearchParams(window.location.search).get('host') ?? safeSessionStorage.getItem(REMEMBERED_KIND);

installBrowserVendors();
if (isHostKind(kind)) {
  safeSessionStorage.setItem(REMEMBERED_KIND, kind);
  installHost(kind);
} else {
  safeSessionStorage.removeItem(REMEMBERED_KIND);
}
