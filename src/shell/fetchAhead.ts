import { describeFailure } from '@/services/logging/describeFailure';
import { landingModules, loginModule } from './featureModules';
import { landing } from './landing/landingRoot';

const untilIdle = () =>
  new Promise<void>((resolve) => {
    // Safari has no idle callbacks.
    if ('requestIdleCallback' in window) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 200);
  });

/** Fetches the modules one after another while the client still looks at the log-in page. */
export async function fetchAhead(): Promise<void> {
  const roots = [loginModule, { root: landing }, ...landingModules].map(({ root }) => root);
  for (const root of roots) {
    await untilIdle();
    try {
      await root.fetch();
    } catch (error) {
      root.forget();
      console.warn('Not fetched ahead:', describeFailure(error));
      return;
    }
  }
}
