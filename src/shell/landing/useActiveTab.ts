import { useLocation } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { TAB_PATHS } from './barItems';

const SERVICES_PATH = '/landing/servicing';
const LANGUAGE_PATH = '/landing/servicing/choose-language';

/** The pages that show the bars; all others fill the screen. Discover has no tab. */
const TAB_ROOTS: readonly string[] = [...TAB_PATHS, '/landing/discover'];

/** Where the client is, and the tab that the page belongs to. */
export function useActiveTab() {
  const isDesktop = useIsDesktop();
  const path = useLocation().pathname.replace(/\/$/, '');
  // On a desktop the choice of the language is part of the services tab.
  const activePath = isDesktop && path === LANGUAGE_PATH ? SERVICES_PATH : path;
  return { isDesktop, path, activePath, isTabRoot: TAB_ROOTS.includes(activePath) };
}
