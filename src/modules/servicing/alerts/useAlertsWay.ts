import { useLocation, useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';

const HUB_PATH = '/notification-hub-preview';

/** Navigation notes the page that was left with the query of the whole document behind it, which is no part of a route. */
function withoutPageQuery(path: string): string {
  const { search } = window.location;
  return search && path.endsWith(search) ? path.slice(0, -search.length) : path;
}

/** The ways on from the alerts, which depend on the page that they were opened from. */
export function useAlertsWay() {
  const { goto, back } = useRouterDirection(useNavigate());
  const { state } = useLocation();
  const entryPath = withoutPageQuery(state?.originalFrom || state?.from || '');

  const getSuccessState = () => {
    if (entryPath.includes(HUB_PATH)) return { redirectTo: '/alerts/manage', originalFrom: entryPath };
    return entryPath ? { redirectTo: entryPath } : undefined;
  };

  return {
    goBack: () => (entryPath ? goto(entryPath) : back()),
    goToSuccess: () => goto('/alerts/manage/success', { state: getSuccessState() }),
  };
}
