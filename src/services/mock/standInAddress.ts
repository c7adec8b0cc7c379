import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';

const ON_EXAMPLE_HOST = /^https:\/\/([\w.-]+\.example(?:[/?#].*)?)$/;

/** Where the development and test servers keep the page that stands for an address on an example host. */
export function locateStandInPage(address: string): string {
  const hostAndPath = ON_EXAMPLE_HOST.exec(address)?.[1];
  return hostAndPath ? `${window.location.origin}/stand-in/${hostAndPath}` : address;
}

/** The address itself, except that the mock environment has no network and takes a page of src/platform/pages/. */
export function toStandInAddress(address: string): string {
  return useConfigStore.getState().getEnv() === Envs.MOCK ? locateStandInPage(address) : address;
}
