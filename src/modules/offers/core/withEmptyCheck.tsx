import { type ComponentType, useLayoutEffect, useRef, useState } from 'react';
import { shallow } from 'zustand/shallow';

function holdsOnlyEmptyBox({ children }: HTMLElement): boolean {
  const [only] = children;
  return (
    children.length === 1 &&
    only instanceof HTMLDivElement &&
    only.childElementCount === 0 &&
    !only.textContent?.trim()
  );
}

/** Takes a component that has drawn no more than an empty box out of the page, until it gets other properties. */
export function withEmptyCheck<Props extends object>(Component: ComponentType<Props>) {
  return function EmptyCheck(props: Props) {
    const wrapper = useRef<HTMLDivElement>(null);
    const [emptyWith, setEmptyWith] = useState<Props>();
    useLayoutEffect(() => {
      if (wrapper.current) setEmptyWith(holdsOnlyEmptyBox(wrapper.current) ? props : undefined);
    }, [props]);

    if (shallow(emptyWith, props)) return null;
    return (
      <div ref={wrapper} style={{ display: 'contents' }}>
        <Component {...props} />
      </div>
    );
  };
}
