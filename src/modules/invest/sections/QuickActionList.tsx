/*
 * Shows the actions that are not blocks as tiles and decides on a tap what happens: the entry
 * point is recorded, then the tile either opens the drawer or its link is followed. The drawer's
 * entries come from the tapped tile, which is kept in state.
 */
import { useState } from 'react';
import { NavigationActionCard } from '@/design-system/cards/NavigationActionCard';
import { Drawer } from '@/design-system/drawer/Drawer';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { INVEST_PREFIX_CLASS } from '../prefixClass';
import { type ActionListProps, type InvestSectionItem, isBlock } from '../stores/InvestSectionItem';
import { InsuranceCardDrawerContent } from './InsuranceCardDrawerContent';
import { findIcon } from './iconsMapConfig';
import { linkEncoder } from './linkEncoder';
import styles from './QuickActionList.module.css';
import { ActionSkeleton } from './skeletons';
import { INVEST_ENTRY_POINT, useEntryPoint } from './useEntryPoint';

/** Tiles that lead on, or open a drawer of further choices. */
export function QuickActionList({ isLoading, isError, actionList = [] }: ActionListProps) {
  const follow = useFollowLink();
  const setEntryPoint = useEntryPoint();
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  // Kept apart from the open flag: closing leaves the tile in place, so the drawer does not lose
  // its title and entries at that moment.
  const [drawerTile, setDrawerTile] = useState<InvestSectionItem>();
  if (isError) return null;
  if (isLoading) return <ActionSkeleton />;

  const tiles = actionList
    .filter((item) => !isBlock(item))
    .map((item) => ({ ...item, title: item.title, icon: findIcon(item.icon) }));

  const openTile = (tile: InvestSectionItem) => {
    // A run of white space becomes one hyphen: "Mutual  Funds" gives "mutual-funds".
    if (tile.title) setEntryPoint(INVEST_ENTRY_POINT.prefix + tile.title.toLowerCase().replace(/\s+/g, '-'));
    // "drawer" is a reserved value here and not an address, so it must be tested before links are
    // followed.
    if (tile.link === 'drawer') {
      setDrawerTile(tile);
      setDrawerOpen(true);
    } else if (tile.link) {
      follow(linkEncoder(tile.link));
    }
  };
  const openEntry = (link: string | undefined) => {
    // An entry without a link leaves the drawer open.
    if (link) setDrawerOpen(false);
    follow(link);
  };

  return (
    <>
      <NavigationActionCard className={styles.tiles} actions={tiles} onItemClick={openTile} />
      <Drawer
        show={isDrawerOpen}
        autoHeight
        appendToRoot
        prefixClassName={INVEST_PREFIX_CLASS}
        title={drawerTile?.title || ' '}
        customContent={<InsuranceCardDrawerContent drawer={drawerTile?.drawer} onItemClick={openEntry} />}
        onClose={() => setDrawerOpen(false)}
      />
    </>
  );
}
