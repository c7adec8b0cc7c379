import { TransitionDirection } from '@/services/navigation/TransitionDirection';

/** The root of a module, to which a tab leads. */
const TAB_PATH = /^\/landing\/[^/?]+$/;

interface RouteChange {
  /** The page's whole address. */
  address: string;
  /** The path after "#", with its query. */
  path: string;
  /** How the router names the change: "POP" for a step in the history and for the first page. */
  navigationType: string;
  /** What the navigation asked for. */
  requested: TransitionDirection | undefined;
  /** The page that the last step back left. */
  lastPath: string | null;
}

/** From where the next screen comes in. */
export function chooseTransition(change: RouteChange): TransitionDirection {
  const { address, path, navigationType, requested, lastPath } = change;
  const standsStill =
    TAB_PATH.test(path) ||
    lastPath?.includes('communication-hub') ||
    (path.includes('/pre-login') && !requested) ||
    address.includes('?disable-transition');
  if (standsStill) return TransitionDirection.None;
  return requested || (navigationType === 'POP' ? TransitionDirection.Pop : TransitionDirection.Push);
}
