import type { AdapterHooks } from './records';

/** A copy of an adapter whose hooks are overlaid, entry by entry, with the given ones. */
export function copyWithHooks<Adapter extends { hooks?: object }>(
  adapter: Adapter,
  hooks: Adapter['hooks'],
): Adapter {
  const copy: Adapter = Object.create(Object.getPrototypeOf(adapter));
  return Object.assign(copy, adapter, { hooks: { ...adapter.hooks, ...hooks } });
}

export class BaseRestAdapter {
  readonly supportsMfaHandling: boolean = false;
  readonly hooks?: AdapterHooks;

  withHooks(hooks: AdapterHooks): this {
    return copyWithHooks(this, hooks);
  }

  isHttpSuccess(status: number): boolean {
    return status >= 200 && status <= 299;
  }
}
