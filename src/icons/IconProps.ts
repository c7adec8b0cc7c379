import type { ComponentProps } from 'react';

/** What every icon takes; anything else that an svg element knows is handed to it unchanged. */
export interface IconProps extends Omit<ComponentProps<'svg'>, 'width' | 'height' | 'strokeWidth'> {
  /** In CSS pixels, without a unit. */
  width?: number;
  /** In CSS pixels, without a unit. */
  height?: number;
  /** In units of the drawing; line icons only. */
  strokeWidth?: number;
  /** Whether the icon shrinks with viewports narrower than the 402 px design. */
  enableVwConversion?: boolean;
}
