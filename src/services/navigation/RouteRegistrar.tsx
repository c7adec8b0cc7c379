import { Children, isValidElement, type ReactNode, useLayoutEffect } from 'react';
import { ModuleName } from '../configuration/moduleName';
import { buildRouteObjects, isRouteElement } from './buildRouteObjects';
import { type ModuleRouteEntry, useRouteRegistryStore } from './useRouteRegistryStore';

interface RouteRegistrarProps {
  module: ModuleName;
  children: ReactNode;
}

/** Makes the route table among its children known to navigation, before any effect of theirs runs. */
export function RouteRegistrar({ module, children }: RouteRegistrarProps) {
  return (
    <>
      <Registration module={module}>{children}</Registration>
      {children}
    </>
  );
}

/**
 * Draws nothing. Effects run in the order of the tree, children before their parent, so only an elder sibling
 * comes before all of them.
 */
function Registration({ module, children }: RouteRegistrarProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the table is read once, not at every drawing
  useLayoutEffect(() => {
    const { registerToRoutesMap, registerRouteObjects, getRouteObjects } = useRouteRegistryStore.getState();
    registerToRoutesMap(module, collectRoutes(module, children));
    // The shell's table holds everything; a module's own counts only while it runs without the shell.
    if (module === ModuleName.CORE || getRouteObjects().length === 0) {
      registerRouteObjects(Children.toArray(children).flatMap((child) => buildRouteObjects(child)));
    }
  }, [module]);
  return null;
}

export function collectRoutes(module: ModuleName, node: ReactNode): ModuleRouteEntry[] {
  return Children.toArray(node).flatMap((child) => {
    if (!isValidElement<{ path?: string; children?: ReactNode }>(child)) return [];
    const { path, children } = child.props;
    const isListed = isRouteElement(child) && path && path !== '*';
    const own = isListed ? [{ module, path, pathParams: getPathParams(path) }] : [];
    return [...own, ...collectRoutes(module, children)];
  });
}

/** A parameter in the first segment is not listed. */
function getPathParams(path: string): string[] {
  const trimmed = path.replace(/^\//, '').replace(/\/$/, '');
  return [...trimmed.matchAll(/\/:([^/?]+)/g)].flatMap(([, name]) => name ?? []);
}
