import { type ComponentType, useState } from 'react';
import { Navigate, Route } from 'react-router';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { LocaleSync } from '@/modules/shared/frame/LocaleSync';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { FlagValue, resolveConfigEntry } from '@/services/environment/configEntry';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLocale } from '@/services/environment/useLocale';
import { discoverConfig } from '../config';
import { DiscoverFrame } from '../DiscoverFrame';
import { DISCOVER_PATH, PRE_LOGIN_PATH } from '../paths';
import { DiscoverAnalytics } from './DiscoverAnalytics';
import { DiscoverVirtualRoutesHandler } from './DiscoverVirtualRoutesHandler';
import { renderDiscoverVirtualRoutes } from './renderDiscoverVirtualRoutes';

const discoverCommonConfig = { ...defaultCommonConfig, landingRoute: { value: '/' } };

interface DiscoverStandaloneProps {
  /** Takes every path that the module lacks, in the markets that have a log-in. It brings no dialogs of its own. */
  loginRoot?: ComponentType;
}

/** The module as an application of its own, without the shell. */
export function DiscoverStandalone({ loginRoot: LoginRoot }: DiscoverStandaloneProps) {
  const { getMarket, getEnv } = useEnvContext();
  const { getLocale } = useLocale();
  // Navigation reads the routes only once, and before the configuration can be asked.
  const [ignoreLogin] = useState(() => {
    const place = { market: getMarket(), env: getEnv(), locale: getLocale() };
    return resolveConfigEntry(discoverConfig.ignoreLogin, place) === FlagValue.Y;
  });

  return (
    <DiscoverFrame
      commonConfig={discoverCommonConfig}
      mockConfig={async () => (await import('../mocks')).getDiscoverMockAnswers(getMarket())}
      wrapper={DiscoverAnalytics}
      hosts={
        <>
          <LocaleSync />
          <GlobalComponents />
          <DiscoverVirtualRoutesHandler />
        </>
      }
      virtualRoutes={renderDiscoverVirtualRoutes()}
    >
      <Route path={DISCOVER_PATH} element={<Navigate to="/" replace />} />
      <Route
        path="/*"
        element={LoginRoot && !ignoreLogin ? <LoginRoot /> : <Navigate to={PRE_LOGIN_PATH} replace />}
      />
    </DiscoverFrame>
  );
}
