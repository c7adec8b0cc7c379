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
  if (openable !== undefined) window.open(openable, target);
}
