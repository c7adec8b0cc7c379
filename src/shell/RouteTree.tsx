/*
 * Lists the routes held in the registry store, with a section for each module and the parameters
 * behind each path that has them. It only reads the store; the entries come from whatever has
 * registered by then.
 */
import { PageWithTopBar } from '@/design-system/page-layout/PageWithTopBar';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import styles from './RouteTree.module.css';

/** For developers: what every module has registered. */
export function RouteTree() {
  // Selects just `routesMap`, so the list follows that map and not other changes in the store.
  const routesMap = useRouteRegistryStore((state) => state.routesMap);
  // Back uses the browser's own history, so the page needs no navigation hook from the router.
  return (
    <PageWithTopBar mode="L2" showBell={false} showChat={false} onBack={() => window.history.back()}>
      <div className={styles.container}>
        <h1>Routes Tree</h1>
        <div className={styles.tree}>
          {Object.entries(routesMap).map(([module, { routes }]) => (
            <section key={module} className={styles.module}>
              <h2 className={styles.moduleName}>{module}</h2>
              <ul className={styles.routes}>
                {routes.map(({ path, pathParams }, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: paths below different parents may be alike
                  <li key={index} className={styles.route}>
                    {path}
                    {pathParams.length > 0 && (
                      <span className={styles.params}> (params: {pathParams.join(', ')})</span>
                    )}
                  </li>
                ))}
              </ul>
            </section>
          ))}
        </div>
      </div>
    </PageWithTopBar>
  );
}
