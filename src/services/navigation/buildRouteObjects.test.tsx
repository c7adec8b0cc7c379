import { Navigate, Outlet, Route } from 'react-router';
import { expect, it } from 'vitest';
import { ModuleName } from '../configuration/moduleName';
import { AuthStatus } from '../session/useAuthStatusStore';
import { AuthRoute } from './AuthRoute';
import { buildRouteObjects } from './buildRouteObjects';
import { collectRoutes } from './RouteRegistrar';
import { useRouteRegistryStore } from './useRouteRegistryStore';

const guard = { navigate: Navigate, outlet: Outlet };
const table = (
  <section>
    <Route path="/open/:first/:second?" />
    <Route element={<AuthRoute {...guard} fallbackPath="/login" />}>
      <Route path="/landing">
        <Route
          path="holdings/:id"
          element={
            <AuthRoute {...guard} fallbackPath="/otp" requiredAuthLevel={AuthStatus.PASSWORD_VERIFIED} />
          }
        >
          <Route path="inner" />
        </Route>
        <Route path="more" />
      </Route>
    </Route>
    <Route path="*" />
  </section>
);

it('hands the level and fallback of a guard down to the routes beneath it', () => {
  const outer = { fallbackPath: '/login', requiredAuthLevel: AuthStatus.MFA_VERIFIED };
  const inner = { fallbackPath: '/otp', requiredAuthLevel: AuthStatus.PASSWORD_VERIFIED };
  const [open, guarded, catchAll] = buildRouteObjects(table);
  expect(open).toMatchObject({ path: '/open/:first/:second?', requiredAuthLevel: undefined });
  expect(catchAll?.children).toBeUndefined();
  expect(guarded).toMatchObject({
    ...outer,
    children: [
      {
        path: '/landing',
        ...outer,
        children: [
          { path: 'holdings/:id', ...inner, children: [{ path: 'inner', ...inner }] },
          { path: 'more', ...outer },
        ],
      },
    ],
  });
});

it("lists a module's routes once", () => {
  const routes = collectRoutes(ModuleName.HOLDINGS, table);
  expect(routes.map(({ path, pathParams }) => [path, pathParams])).toEqual([
    ['/open/:first/:second?', ['first', 'second']],
    ['/landing', []],
    ['holdings/:id', ['id']],
    ['inner', []],
    ['more', []],
  ]);

  const { registerToRoutesMap } = useRouteRegistryStore.getState();
  registerToRoutesMap(ModuleName.HOLDINGS, routes);
  const { routesMap } = useRouteRegistryStore.getState();
  registerToRoutesMap(ModuleName.HOLDINGS, collectRoutes(ModuleName.HOLDINGS, table));
  registerToRoutesMap(ModuleName.HOLDINGS, []);
  expect(useRouteRegistryStore.getState().routesMap).toBe(routesMap);
});
