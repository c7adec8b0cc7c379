/*
 * Reads the translator, the locale and one permission, and rebuilds the list of actions when one
 * of them changes.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import type { QuickActionItem } from '../model/QuickActionItem';
import { buildHomeQuickActions } from './homeQuickActions';

/** The home's quick actions for this user, in his language. */
export function useHomeQuickActions(): readonly QuickActionItem[] {
  const { t } = useTranslation();
  const locale = useLocaleStore((state) => state.currentLocale);
  // Reducing the store to one boolean spares renders when other login data change; a relationship
  // manager gets equities whatever the context says.
  const showsEquities = useDxaLoginStore(
    ({ isRMUser, commonJourneyContext }) => isRMUser || commonJourneyContext.enableEquityTrade,
  );
  return useMemo(() => buildHomeQuickActions(t, locale, { showsEquities }), [t, locale, showsEquities]);
}
