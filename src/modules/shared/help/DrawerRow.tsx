import type { ComponentType } from 'react';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { ArrowSquareUpRight } from '@/icons/ArrowSquareUpRight';
import { CaretRight } from '@/icons/CaretRight';
import type { IconProps } from '@/icons/IconProps';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useDrawerTexts } from './useDrawerTexts';

export interface DrawerRowProps {
  /** Where the row's texts stand. Without them there is no row. */
  name: string;
  icon?: ComponentType<IconProps>;
  /** Leads to another view of the drawer; without it the row opens its link. */
  onClick?: () => void;
}

/** A row of the drawer that leads somewhere. */
export function DrawerRow({ name, icon: Icon, onClick }: DrawerRowProps) {
  const { t, has } = useDrawerTexts();
  const { open } = useBrowser();
  if (!has(name)) return null;
  const RightIcon = onClick ? CaretRight : ArrowSquareUpRight;
  return (
    <EntryCard
      title={t(`${name}.title`)}
      description={t(`${name}.description`, '')}
      leftIcon={Icon && <Icon aria-hidden />}
      rightIcon={<RightIcon color="#AAAAAA" aria-hidden />}
      onClick={onClick ?? (() => open(t(`${name}.link`)))}
    />
  );
}
