import { toOpenableAddress } from './openableAddress';

const browser = {
  open: (address: string) => openIn('_blank', address),
  openExternal,
};

export const useBrowser = () => browser;

/** The phone app opens the target "_system" in the phone's own browser or store. */
export function openExternal(address: string): void {
  openIn('_system', address);
}

function openIn(target: string, address: string): void {
  const openable = toOpenableAddress(address);
  const opened = openable === undefined ? null : window.open(openable, target);
  // Through its opener the other page could put a page of its own in the place of ours.
  if (opened && target === '_blank') opened.opener = null;
}
