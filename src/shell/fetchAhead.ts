import { describeFailure } from '@/services/logging/describeFailure';
import { untilIdle } from '@/services/untilIdle';
import { landingModules, loginModule } from './featureModules';
import { landing } from './landing/landingRoot';

/** Fetches the modules one after another while the client still looks at the log-in page. */
export async function fetchAhead(): Promise<void> {
  const roots = [loginModule, { root: landing }, ...landingModules].map(({ root }) => root);
  for (const root of roots) {
    await untilIdle();
    try {
      await root.fetch();
    } catch (error) {
      console.warn('Not fetched ahead:', describeFailure(error));
      return;
    }
  }
}
