import type { ComponentProps } from 'react';
import { toOpenableAddress } from '@/services/bridge/openableAddress';

interface OutsideLinkProps extends Omit<ComponentProps<'a'>, 'href' | 'target' | 'rel'> {
  address: string;
}

/** Leads out of the application, in a window of its own. An address that may not be opened leaves the bare words. */
export function OutsideLink({ address, ...others }: OutsideLinkProps) {
  const href = toOpenableAddress(address);
  if (!href) return others.children;
  return <a {...others} href={href} target="_blank" rel="noopener noreferrer" />;
}
