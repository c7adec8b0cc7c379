import { WarningCircle } from '@/icons/WarningCircle';

/** How the inbox's alerts begin. */
export const alertIcon = {
  icon: <WarningCircle width={45} height={45} color="#D50000" aria-hidden />,
  isSmallIcon: true,
};
