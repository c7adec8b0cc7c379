import { useNavigate } from 'react-router';
import type { NavigationState } from '@/services/navigation/useRouteRegistryStore';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { INVEST_HOME, INVEST_ROUTES } from '../routes';

export function useEquitiesTradingNavigation() {
  const navigate = useNavigate();
  const { goto } = useRouterDirection(navigate);
  return {
    handleEquitiesTradingRedirect: (state?: NavigationState): void =>
      goto(INVEST_HOME + INVEST_ROUTES.equitiesTrading, { state }),
    /** Without a state it is the way out of the gateway, which Back must not lead into again. */
    handleHomeRedirect: (state?: NavigationState): void => {
      if (state) goto(INVEST_HOME, { state });
      else navigate(INVEST_HOME, { replace: true });
    },
  };
}
