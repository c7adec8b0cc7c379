import type { ComponentType } from 'react';

type Load = () => Promise<ComponentType>;

/** The root of a part of the application whose code is fetched when it is first drawn, or ahead of that. */
export class LazyRoot {
  /** Undefined until the code is there. */
  component: ComponentType | undefined;
  private fetching: Promise<ComponentType> | undefined;
  private readonly load: Load;

  /** A `component` whose code comes with the shell is there from the start. */
  constructor(load: Load, component?: ComponentType) {
    this.component = component;
    this.load = load;
  }

  /** Gives the same promise until `forget` is called. */
  fetch(): Promise<ComponentType> {
    this.fetching ??= this.load().then((component) => {
      this.component = component;
      return component;
    });
    return this.fetching;
  }

  /** Lets the next `fetch` try again after a failure. */
  forget(): void {
    this.fetching = undefined;
  }
}
