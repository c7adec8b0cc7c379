import { memo } from 'react';
import { currencyFlagIcons } from '@/assets/currencies/currencyFlagIcons';
import type { IconProps } from '@/icons/IconProps';
import { quickActionIcons } from './icons/quickActionIcons';

/** The drawings that data may name. */
const namedIconRegistry = new Map(Object.entries({ ...currencyFlagIcons, ...quickActionIcons }));

interface NamedIconProps extends IconProps {
  name: string;
}

/** Draws the icon of that name, or nothing when there is none. */
export const NamedIcon = memo(function NamedIcon({ name, ...icon }: NamedIconProps) {
  const Icon = namedIconRegistry.get(name);
  return Icon && <Icon {...icon} />;
});
