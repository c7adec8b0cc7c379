import { memo } from 'react';
import type { IconProps } from '@/icons/IconProps';
import { DynamicIconMap } from './DynamicIconMap';

/** The icon that the back end names, as decoration; nothing for a name that the hub does not know. */
export const DynamicIcon = memo(function DynamicIcon({ name = '', ...others }: IconProps) {
  const Icon = DynamicIconMap.get(name);
  return Icon && <Icon aria-hidden {...others} />;
});
