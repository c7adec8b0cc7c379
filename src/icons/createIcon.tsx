import { type CSSProperties, type FunctionComponent, type ReactNode, type SVGAttributes, useId } from 'react';
import { getIconSvgAttributes } from './getIconSvgAttributes';
import type { IconProps } from './IconProps';
import { placeResponsiveIconRule, RESPONSIVE_ICON_CLASS } from './responsiveIconRule';

placeResponsiveIconRule();

/** What a drawing is made with. */
export interface Brush {
  /** The icon's one colour; "currentColor" unless the caller gives another. */
  color: string;
  /** A stroke in the icon's colour and stroke width. */
  stroke: { stroke: string; strokeWidth: number };
  /** The same with round ends and corners. */
  line: Brush['stroke'] & { strokeLinecap: 'round'; strokeLinejoin: 'round' };
  /** Makes the id of a gradient, mask or clip path the drawn copy's own: a hidden copy would spoil a shared one. */
  id: (fixedId: string) => string;
  /** Refers to the element with that id. */
  url: (fixedId: string) => string;
}

interface IconDefinition {
  /** The name under which the icon is exported. */
  name: string;
  /** Default size: one number for a square, else width and height. */
  size: number | readonly [width: number, height: number];
  /** The drawing's own box, where it differs from the default size. */
  viewBox?: string;
  /** "line" follows `color` and `strokeWidth`, "solid" only `color`, "fixed" brings its own colours. */
  kind: 'line' | 'solid' | 'fixed';
  /** 1 unless given; callers can change only a line icon's. */
  strokeWidth?: number;
  /** Further attributes of the svg element. */
  attributes?: SVGAttributes<SVGSVGElement>;
  draw: (brush: Brush) => ReactNode;
}

/** Cuts a drawing to the contract that all icons share. */
export function createIcon(definition: IconDefinition): FunctionComponent<IconProps> {
  const { name, size, kind, attributes, draw } = definition;
  const [defaultWidth, defaultHeight] = typeof size === 'number' ? [size, size] : size;
  const viewBox = definition.viewBox ?? `0 0 ${defaultWidth} ${defaultHeight}`;

  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each icon, while its module loads
  function Icon({
    width = defaultWidth,
    height = defaultHeight,
    className = '',
    enableVwConversion = true,
    style,
    color,
    strokeWidth,
    children,
    ...others
  }: IconProps) {
    const copy = useId().replace(/\W/g, '');
    const id = (fixedId: string) => `${fixedId}_${copy}`;

    const paint = color ?? 'currentColor';
    const lineWidth = (kind === 'line' ? strokeWidth : undefined) ?? definition.strokeWidth ?? 1;
    // Drawn in the svg's own colour, which gives way where the system forces its colours upon the page.
    const ink = kind === 'fixed' ? paint : 'currentColor';
    const stroke = { stroke: ink, strokeWidth: lineWidth };
    const sizedStyle = { '--icon-width': width, '--icon-height': height, ...style } as CSSProperties;

    return (
      // biome-ignore lint/a11y/noSvgWithoutTitle: named by aria-label; whether it is an image is the caller's to say
      <svg
        {...getIconSvgAttributes(name)}
        {...attributes}
        viewBox={viewBox}
        fill="none"
        width={width}
        height={height}
        color={kind === 'fixed' ? color : undefined}
        strokeWidth={kind === 'line' ? lineWidth : strokeWidth}
        style={kind === 'fixed' ? sizedStyle : { ...sizedStyle, color: paint, forcedColorAdjust: 'auto' }}
        className={enableVwConversion ? `${RESPONSIVE_ICON_CLASS} ${className}` : className}
        {...others}
      >
        {draw({
          color: ink,
          stroke,
          line: { ...stroke, strokeLinecap: 'round', strokeLinejoin: 'round' },
          id,
          url: (fixedId) => `url(#${id(fixedId)})`,
        })}
        {children}
      </svg>
    );
  }

  Icon.displayName = name;
  return Icon;
}
