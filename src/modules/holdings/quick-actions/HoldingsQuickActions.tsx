/*
 * Decides what stands in the place of the quick actions: a skeleton, nothing, tiles or a row.
 * Tiles and row get the same list, click handler and analytics place, so a tap means the same in
 * both. The language dialog is held here beside them, because the action that opens it is handled
 * by the shared click handler and has no page to go to.
 */
import { useCallback, useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { FlagValue } from '@/services/environment/configEntry';
import type { QuickActionItem, QuickActionPlace } from '../model/QuickActionItem';
import { HoldingsQuickActionList } from './HoldingsQuickActionList';
import { LanguageDialog } from './LanguageDialog';
import { QuickActionRow } from './QuickActionRow';
import { QuickActionSkeleton } from './QuickActionSkeleton';
import { useQuickLinkHandler } from './useQuickLinkHandler';

interface HoldingsQuickActionsProps {
  isLoading?: boolean;
  isError?: boolean;
  actionList?: readonly QuickActionItem[];
  /** Tiles, as the home has them, or a row of small buttons, as the holding cards have it. */
  isButton?: boolean;
  /** Of the row. */
  align?: 'left' | 'right';
  /** Of the row's buttons. */
  size?: 'medium';
  wrapperClassName?: string;
  analyticsInfo?: QuickActionPlace;
}

/** Shortcuts to what clients do most, and what a tap on them does. */
export function HoldingsQuickActions({
  isLoading = false,
  isError = false,
  actionList = [],
  isButton = true,
  align,
  size,
  wrapperClassName,
  analyticsInfo,
}: HoldingsQuickActionsProps) {
  const { getConfigByKey } = useConfig();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const [isLanguageOpen, setLanguageOpen] = useState(false);
  const closeLanguage = useCallback(() => setLanguageOpen(false), []);
  // The handler cannot draw a dialog itself, so it is given the way to open this one.
  const clickQuickAction = useQuickLinkHandler(() => setLanguageOpen(true));
  const shared = { actionList, clickQuickAction, analyticsInfo };

  // Loading is looked at before errors. With the skeleton switched off, loading falls through:
  // actions already there are drawn, and an empty list draws nothing.
  if (isLoading && getConfigByKey(ModuleName.HOLDINGS, 'enableQuickActionSkeleton') === FlagValue.Y) {
    return (
      <div className={wrapperClassName}>
        <QuickActionSkeleton />
      </div>
    );
  }
  // The wrapper goes too, so its class leaves no empty box behind. Hooks have to stay above these
  // early returns.
  if (isError || actionList.length === 0) return null;
  return (
    <div className={wrapperClassName}>
      {isButton ? (
        <HoldingsQuickActionList {...shared} isRMUser={isRMUser} />
      ) : (
        <QuickActionRow {...shared} size={size} align={align} />
      )}
      <LanguageDialog isOpen={isLanguageOpen} onClose={closeLanguage} />
    </div>
  );
}
