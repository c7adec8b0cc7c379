import { type ComponentType, use, useState } from 'react';

export type LazyPage = ComponentType & {
  /** Fetches the page ahead of its first drawing. */
  fetch: () => Promise<ComponentType>;
};

/** React draws a failure at once; whoever tries again later asks the network anew. */
const FAILURE_KEPT_FOR = 1000;

/**
 * A page of a module whose code is fetched when it is first drawn:
 *
 *   const Statements = lazyPage(async () => (await import('./statements/Statements')).Statements);
 */
export function lazyPage(load: () => Promise<ComponentType>): LazyPage {
  let Fetched: ComponentType | undefined;
  let fetching: Promise<ComponentType> | undefined;

  const fetch = () => {
    if (fetching) return fetching;
    fetching = load();
    fetching.then(
      (component) => {
        Fetched = component;
      },
      () => setTimeout(() => (fetching = undefined), FAILURE_KEPT_FOR),
    );
    return fetching;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each page, at module level
  function Page() {
    // What was fetched ahead appears at once. Settled when mounted, since a change would start the page anew.
    const [Now] = useState(() => Fetched);
    return Now ? <Now /> : <Awaited fetch={fetch} />;
  }
  return Object.assign(Page, { fetch });
}

function Awaited({ fetch }: Pick<LazyPage, 'fetch'>) {
  const Component = use(fetch());
  return <Component />;
}
