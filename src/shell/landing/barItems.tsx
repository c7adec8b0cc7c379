import type { TFunction } from 'i18next';
import clients from '@/assets/tabs/clients.svg';
import home from '@/assets/tabs/home.svg';
import homeSelected from '@/assets/tabs/home-selected.svg';
import invest from '@/assets/tabs/invest.svg';
import investSelected from '@/assets/tabs/invest-selected.svg';
import reports from '@/assets/tabs/reports.svg';
import reportsSelected from '@/assets/tabs/reports-selected.svg';
import services from '@/assets/tabs/services.svg';
import servicesSelected from '@/assets/tabs/services-selected.svg';
import type { BarItem as DrawnItem } from '@/design-system/top-bar/BarItem';
import { Market } from '@/services/environment/environment';
import styles from './barItems.module.css';

export interface BarItem extends DrawnItem {
  title: string;
  path: string;
}

export const HOME_PATH = '/landing/holdings';
export const CLIENTS_PATH = '/landing/holdings/client-management';

const TABS = [
  { key: 'home', alt: 'Home', path: HOME_PATH, image: home, selected: homeSelected },
  { key: 'clients', alt: 'Clients', path: CLIENTS_PATH, image: clients, selected: clients },
  {
    key: 'pay',
    alt: 'Activity & Reports',
    path: '/landing/payment',
    image: reports,
    selected: reportsSelected,
  },
  { key: 'invest', alt: 'Invest', path: '/landing/invest', image: invest, selected: investSelected },
  {
    key: 'services',
    alt: 'Services',
    path: '/landing/servicing',
    image: services,
    selected: servicesSelected,
  },
] as const;

export const TAB_PATHS = TABS.map(({ path }) => path);

/** The tabs of a market. Only relationship managers have clients. */
export function getBarItems(
  market: Market,
  t: TFunction,
  currentPath: string,
  showClients: boolean,
): BarItem[] {
  return TABS.filter(
    ({ key }) => (key !== 'clients' || showClients) && (key !== 'pay' || market !== Market.CN),
  ).map(({ key, alt, path, image, selected }) => ({
    title: t(`landing.tab-title.${key}`),
    pageTitle: t(`landing.page-title.${key}`),
    icon: iconImg(image, selected, path === currentPath, alt),
    path,
  }));
}

function iconImg(image: string, selectedImage: string, isSelected: boolean, alt: string) {
  // Android's web view draws the labels lower.
  const isAndroid = /android/i.test(navigator.userAgent);
  return (
    <img
      src={isSelected ? selectedImage : image}
      alt={alt}
      className={styles.image}
      style={isAndroid ? { marginBottom: 4 } : undefined}
    />
  );
}
