import type { ComponentType } from 'react';

type Load = () => Promise<{ default: ComponentType }>;

/** The root of a part of the application whose code is fetched when it is first drawn, or ahead of that. */
export class LazyRoot {
  component: ComponentType | undefined;
  private fetching: Promise<ComponentType> | undefined;
  private readonly load: Load;

  constructor(load: Load) {
    this.load = load;
  }

  fetch(): Promise<ComponentType> {
    this.fetching ??= this.load().then((module) => {
      this.component = module.default;
      return module.default;
    });
    return this.fetching;
  }

  /** Lets the next `fetch` try again after a failure. */
  forget(): void {
    this.fetching = undefined;
  }
}
