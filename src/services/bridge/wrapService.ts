import { getBridge } from './bridge';
import type { NativeBridge } from './NativeBridge';

type Services = Required<NativeBridge>;

/**
 * The named methods of a native service as functions that look the bridge up when they are called: each throws
 * "BRIDGE_INJECT_ERROR" at once in a browser, else passes its arguments and the host's answer on unchanged.
 */
export function wrapService<S extends keyof Services, M extends keyof Services[S]>(
  service: S,
  methods: readonly M[],
): Pick<Services[S], M> {
  const call = (method: M, args: unknown[]) => {
    const host = getBridge()[service] as Record<M, (...args: unknown[]) => unknown>;
    return host[method](...args);
  };
  return Object.fromEntries(
    methods.map((method) => [method, (...args: unknown[]) => call(method, args)]),
  ) as Pick<Services[S], M>;
}
