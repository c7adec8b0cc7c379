import type { AnalyticsPageConfig } from '../AnalyticsPageConfig';
import type { LoadedConfigs } from '../ConfigurationService';
import { hasFields } from '../fields';

/** The market's page configuration; undefined when it has none, or can't be had. */
export async function loadPageConfig({
  ADOBE_CONFIG_URL,
  ADOBE_CONFIG_JSON,
}: LoadedConfigs): Promise<AnalyticsPageConfig | undefined> {
  try {
    const config: unknown = ADOBE_CONFIG_URL
      ? await (await fetch(ADOBE_CONFIG_URL)).json()
      : ADOBE_CONFIG_JSON;
    return hasFields(config) ? config : undefined;
  } catch {
    return undefined;
  }
}
