import type { ReactNode } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';

const SCOPE = `mf__css-${ModuleName.OFFERS}`;

/** The module has no root of its own: its style rules hold inside this element, on the screens of other modules. */
export function OffersScope({ children }: { children: ReactNode }) {
  const market = useConfigStore(({ currentMarket }) => currentMarket.toLowerCase());
  return <div className={`${SCOPE} ${SCOPE}-${market}`}>{children}</div>;
}
