import { createIcon } from '@/icons/createIcon';
import { QuickActionKey } from '../../model/QuickActionKey';

/** White lines for the dark tiles of the quick actions. */
const createTileIcon = (name: QuickActionKey, strokeWidth: number, path: string) =>
  createIcon({
    name,
    size: 30,
    kind: 'fixed',
    draw: () => (
      <path
        d={path}
        stroke="white"
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        style={{ stroke: 'white' }}
      />
    ),
  });

/** A chart in its frame, steps, sheets with a folded corner, and two scripts side by side. */
export const quickActionIcons = {
  [QuickActionKey.MarketViews]: createTileIcon(
    QuickActionKey.MarketViews,
    1.6,
    'M8 4h14a4 4 0 0 1 4 4v14a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4ZM8.500 19l4.500-5 4 3.500 5-7',
  ),
  [QuickActionKey.Equities]: createTileIcon(
    QuickActionKey.Equities,
    1.6,
    'M4 26h22M6 26v-7h5v7M12.500 26V13h5v13M19 26V6h5v20',
  ),
  [QuickActionKey.EStatements]: createTileIcon(
    QuickActionKey.EStatements,
    1.5,
    'M19 25H7a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v12l-6 6v-4a2 2 0 0 1 2-2h4M10 10.500h10M10 15h10M10 19.500h4',
  ),
  [QuickActionKey.EAdvice]: createTileIcon(
    QuickActionKey.EAdvice,
    1.88,
    'M18 4H9a2 2 0 0 0-2 2v18a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2V9l-5-5v5h5M11.500 15h7M11.500 20h7',
  ),
  [QuickActionKey.LanguageSettings]: createTileIcon(
    QuickActionKey.LanguageSettings,
    1.5,
    'M4 7.500h13M10.500 4v3.500M14 7.500C12.500 12.500 9 16 4.500 18M7 11c1.500 3 4 5 7 6.500M14.500 26l5-12.500 5 12.500M16.300 21.500h6.400',
  ),
};
