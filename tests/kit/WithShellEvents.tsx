import type { ReactNode } from 'react';
import { AppEventSubscriber } from '@/shell/events/AppEventSubscriber';

/** A page of a module, and what the shell does when the module tells it something. */
export function WithShellEvents({ children }: { children: ReactNode }) {
  return (
    <>
      <AppEventSubscriber />
      {children}
    </>
  );
}
