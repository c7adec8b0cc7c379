import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Route } from 'react-router';
import type { AuthStatus } from '../session/useAuthStatusStore';
import { AuthRoute, DEFAULT_AUTH_LEVEL } from './AuthRoute';

export interface RouteObject {
  /** Absent for a layout route. */
  path?: string;
  children?: RouteObject[];
  element?: ReactNode;
  /** Both are inherited from the nearest enclosing guard. */
  fallbackPath?: string;
  requiredAuthLevel?: AuthStatus;
}

interface ReadableProps {
  path?: string;
  element?: ReactNode;
  children?: ReactNode;
  fallbackPath?: string;
  requiredAuthLevel?: AuthStatus;
}

/** Reads a tree of elements, the route table in it, as data. */
export function buildRouteObjects(
  node: ReactNode,
  fallbackPath?: string,
  requiredAuthLevel?: AuthStatus,
): RouteObject[] {
  if (!isValidElement<ReadableProps>(node)) return [];
  if (!isRouteElement(node)) return buildChildren(node.props.children, fallbackPath, requiredAuthLevel);

  const { path, element, children } = node.props;
  const guard =
    isValidElement<ReadableProps>(element) && isOfType(element, AuthRoute, 'AuthRoute')
      ? element.props
      : undefined;
  const fallback = guard ? guard.fallbackPath : fallbackPath;
  const level = guard ? (guard.requiredAuthLevel ?? DEFAULT_AUTH_LEVEL) : requiredAuthLevel;
  const childObjects = buildChildren(children, fallback, level);
  return [
    {
      path,
      children: childObjects.length > 0 ? childObjects : undefined,
      element,
      fallbackPath: fallback,
      requiredAuthLevel: level,
    },
  ];
}

function buildChildren(children: ReactNode, fallbackPath?: string, requiredAuthLevel?: AuthStatus) {
  return Children.toArray(children).flatMap((child) =>
    buildRouteObjects(child, fallbackPath, requiredAuthLevel),
  );
}

export function isRouteElement(element: ReactElement): boolean {
  return isOfType(element, Route, 'Route');
}

/** By identity, or by name: a module may bring another copy of the component. */
function isOfType({ type }: ReactElement, component: unknown, name: string): boolean {
  return type === component || (typeof type === 'function' && type.name === name);
}
