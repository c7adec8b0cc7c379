import { createContext, type ReactNode, use, useMemo } from 'react';
import { type CslAdapter, cslAdapter as sharedCslAdapter } from './CslAdapter';
import { restAdapter as sharedRestAdapter } from './RestAdapter';
import type { AdapterHooks, RestAdapterContract } from './records';

/** @public The way to the adapter of the CSL back end, which no module calls yet. */
export const AdapterContext = createContext<{ restAdapter: RestAdapterContract; cslAdapter: CslAdapter }>({
  restAdapter: sharedRestAdapter,
  cslAdapter: sharedCslAdapter,
});

export interface AdapterProviderProps {
  restAdapter?: RestAdapterContract;
  cslAdapter?: CslAdapter;
  /** Lets these adapters win over those of an enclosing provider. */
  override?: boolean;
  children?: ReactNode;
}

/** An enclosing adapter that carries handlers stays in force: modules use those of the shell. */
function choose<Adapter extends { hooks?: AdapterHooks }>(
  outer: Adapter,
  own: Adapter | undefined,
  override: boolean,
): Adapter {
  const isOuterHooked = Object.keys(outer.hooks ?? {}).length > 0;
  return own && (override || !isOuterHooked) ? own : outer;
}

export function AdapterProvider({ override = false, children, ...own }: AdapterProviderProps) {
  const outer = use(AdapterContext);
  const restAdapter = choose(outer.restAdapter, own.restAdapter, override);
  const cslAdapter = choose(outer.cslAdapter, own.cslAdapter, override);
  const value = useMemo(() => ({ restAdapter, cslAdapter }), [restAdapter, cslAdapter]);
  return <AdapterContext value={value}>{children}</AdapterContext>;
}

export function useRestAdapter(): RestAdapterContract {
  return use(AdapterContext).restAdapter;
}
