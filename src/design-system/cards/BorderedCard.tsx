/*
 * Passes its properties on to GradientCard and changes one default: without a `borderColorStyle`
 * from the caller, FLAT_BORDER is used.
 */
import type { CSSProperties } from 'react';
import { GradientCard, type GradientCardProps } from './GradientCard';

/**
 * The white layer ends at the padding box, so the grey one beneath shows in the border area.
 */
const FLAT_BORDER: CSSProperties = {
  background:
    'linear-gradient(var(--zv-white-main), var(--zv-white-main)) padding-box, ' +
    'linear-gradient(var(--zv-grey-87), var(--zv-grey-87)) border-box',
};

/** A white card inside a grey line. */
export function BorderedCard({ borderColorStyle = FLAT_BORDER, ...others }: GradientCardProps) {
  return <GradientCard borderColorStyle={borderColorStyle} {...others} />;
}
