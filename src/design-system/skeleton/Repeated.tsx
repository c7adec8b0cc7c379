import { Fragment, type ReactNode } from 'react';

/** The same placeholder several times. */
export function Repeated({ times, children }: { times: number; children: ReactNode }) {
  // biome-ignore lint/suspicious/noArrayIndexKey: they differ only by their place
  return Array.from({ length: times }, (_, index) => <Fragment key={index}>{children}</Fragment>);
}
