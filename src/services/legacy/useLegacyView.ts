/*
 * Puts together everything the native legacy view needs and shows it. The market picks the
 * statements, `buildStartupScript` wraps them so that they wait for the legacy application, and
 * the bridge gets them with the address and the cookie. All of this is read on opening.
 */
import '../bridge/bridge';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { Market } from '../environment/environment';
import { useEnvContext } from '../environment/useEnvContext';
import { useRestContext } from '../session/useRestContext';
import type { LegacyNavigation } from './LegacyNavigation';
import { buildStartupScript } from './legacyScript';
import { useIndiaLegacyScript } from './useIndiaLegacyScript';
import { useUAELegacyScript } from './useUAELegacyScript';

/** Opens the legacy online banking inside the phone app, logged in and on the wanted page. */
export function useLegacyView() {
  const { getMarket } = useEnvContext();
  const { getKopaBaseUrl } = useBaseUrl();
  const { getKopaCookie } = useRestContext();
  // Both markets' hooks run on every render, since React allows no conditional hooks;
  // `buildStatements` chooses between them later.
  const { buildUAESetupScript, buildUAENavigationScript } = useUAELegacyScript();
  const { buildIndiaSetupScript, buildIndiaNavigationScript } = useIndiaLegacyScript();

  const buildStatements = (target: LegacyNavigation, parameters?: object): string => {
    switch (getMarket()) {
      case Market.AE:
        return buildUAESetupScript() + buildUAENavigationScript(target, parameters);
      case Market.IN:
        return buildIndiaSetupScript() + buildIndiaNavigationScript(target, parameters);
      // Other markets still open the view, with a start-up script that has nothing to run.
      default:
        return '';
    }
  };

  const openLegacyView = (target: LegacyNavigation, parameters?: object): void => {
    const { legacyView } = window.zvBridge ?? {};
    if (!legacyView) {
      // Cookie and script carry the session: they never reach the console.
      console.warn(`The legacy view is not available: ${getKopaBaseUrl()}`);
      return;
    }
    const script = buildStartupScript(buildStatements(target, parameters));
    // The result is dropped, so `openLegacyView` returns without waiting for the view.
    void legacyView.show(getKopaBaseUrl(), getKopaCookie(), script);
  };

  return { openLegacyView };
}
