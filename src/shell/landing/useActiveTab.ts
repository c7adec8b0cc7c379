import { useLocation } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { CLIENTS_PATH, HOME_PATH } from './barItems';

const SERVICES_PATH = '/landing/servicing';
const LANGUAGE_PATH = '/landing/servicing/choose-language';

/** The pages that show the bars; all others fill the screen. */
const TAB_ROOTS = [
  HOME_PATH,
  CLIENTS_PATH,
  '/landing/payment',
  '/landing/invest',
  '/landing/discover',
  SERVICES_PATH,
];

/** Where the client is, and the tab that the page belongs to. */
export function useActiveTab() {
  const isDesktop = useIsDesktop();
  const path = useLocation().pathname.replace(/\/$/, '');
  // On a desktop the choice of the language is part of the services tab.
  const activePath = isDesktop && path === LANGUAGE_PATH ? SERVICES_PATH : path;
  return { isDesktop, path, activePath, isTabRoot: TAB_ROOTS.includes(activePath) };
}
