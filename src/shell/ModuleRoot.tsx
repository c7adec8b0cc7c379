import type { ComponentType } from 'react';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { ModuleName } from '@/services/configuration/moduleName';

/** Draws a module once its code is there. When it can't be had, or fails, the rest of the page goes on. */
export function ModuleRoot({ root: Root }: { root: ComponentType }) {
  return (
    <RetryBoundary module={ModuleName.CORE}>
      <Root />
    </RetryBoundary>
  );
}
