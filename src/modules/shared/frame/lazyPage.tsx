import { type ComponentType, use, useState } from 'react';
import { fetchCode } from './fetchCode';

export type LazyPage<Props extends object = object> = ComponentType<Props> & {
  /** Fetches the page ahead of its first drawing. */
  fetch: () => Promise<ComponentType<Props>>;
};

/** The connection is lost, or a deployment has removed the file. */
export class CodeNotFetchedError extends Error {
  override readonly name = 'CodeNotFetchedError';

  constructor(
    cause: unknown,
    readonly fetchAgain: () => Promise<unknown>,
  ) {
    super(cause instanceof Error ? cause.message : 'Code not fetched', { cause });
  }
}

/** React draws a failure at once; whoever tries again later asks the network anew. */
const FAILURE_KEPT_FOR = 1000;

/**
 * A page, or the root of a module, whose code is fetched when it is first drawn:
 *
 *   const Statements = lazyPage(async () => (await import('./statements/Statements')).Statements);
 *
 * A `present` component is one whose code came with the caller's.
 */
export function lazyPage<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  present?: ComponentType<Props>,
): LazyPage<Props> {
  let Fetched = present;
  let fetching: Promise<ComponentType<Props>> | undefined;

  const fetch = () => {
    if (fetching) return fetching;
    const attempt = fetchCode(load).then(
      (component) => {
        Fetched = component;
        return component;
      },
      (cause) => {
        setTimeout(() => {
          if (fetching === attempt) fetching = undefined;
        }, FAILURE_KEPT_FOR);
        throw new CodeNotFetchedError(cause, fetchAgain);
      },
    );
    fetching = attempt;
    return attempt;
  };

  const fetchAgain = () => {
    fetching = undefined;
    return fetch();
  };

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each page, at module level
  function Awaited(props: Props) {
    const Component = use(fetch());
    return <Component {...props} />;
  }

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each page, at module level
  function Page(props: Props) {
    // What was fetched ahead appears at once. Settled when mounted, since a change would start the page anew.
    const [Now] = useState(() => Fetched ?? Awaited);
    return <Now {...props} />;
  }
  return Object.assign(Page, { fetch });
}
