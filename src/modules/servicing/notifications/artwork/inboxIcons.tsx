/*
 * Defines the small icons of the inbox through createIcon. The fixed ones carry their own colours,
 * while the folder takes its stroke from the properties passed to `draw`. The pure annotations let
 * a bundler drop an icon that nothing uses.
 */
import { createIcon } from '@/icons/createIcon';

const BLUE = '#2772C7';
/**
 * Without `as const` the values would widen to string, which the SVG attributes do not accept.
 */
const ROUND = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const CheckboxCheckedIcon = /*#__PURE__*/ createIcon({
  name: 'CheckboxCheckedIcon',
  size: 24,
  kind: 'fixed',
  // The tick follows the box, which would otherwise cover it.
  draw: () => (
    <>
      <rect x="2" y="2" width="20" height="20" rx="5" fill={BLUE} />
      <path d="m7.5 12.3 3.1 3.1 6-6.6" stroke="white" strokeWidth="2" {...ROUND} />
    </>
  ),
});

export const CheckboxUncheckedIcon = /*#__PURE__*/ createIcon({
  name: 'CheckboxUncheckedIcon',
  size: 24,
  kind: 'fixed',
  // The stroke reaches 0.75 beyond the rectangle, so the outer edge runs from 2 to 22, exactly
  // like the checked box, and toggling does not make it jump.
  draw: () => (
    <rect x="2.75" y="2.75" width="18.5" height="18.5" rx="4.5" stroke="#555555" strokeWidth="1.5" />
  ),
});

/**
 * Its strokes are white, so it needs a darker ground to be seen.
 */
export const TrashIcon = /*#__PURE__*/ createIcon({
  name: 'TrashIcon',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <path
      d="M4.5 7h15M9.5 4h5M6.5 7l.8 13h9.4l.8-13M10 11v5M14 11v5"
      stroke="white"
      strokeWidth="1.8"
      {...ROUND}
    />
  ),
});

export const EditPencilIcon = /*#__PURE__*/ createIcon({
  name: 'EditPencilIcon',
  size: 16,
  kind: 'fixed',
  draw: () => (
    <path
      d="m2.5 13.5.6-3.2 7.7-7.8 2.7 2.7-7.8 7.7ZM9 4.3 11.7 7"
      stroke={BLUE}
      strokeWidth="1.2"
      {...ROUND}
    />
  ),
});

export const CloseIcon = /*#__PURE__*/ createIcon({
  name: 'CloseIcon',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <g stroke="#333333" strokeWidth="1.2" {...ROUND}>
      <circle cx="12" cy="12" r="11" fill="white" />
      <path d="m8.5 8.5 7 7m0-7-7 7" />
    </g>
  ),
});

/** A folder. */
export const PortfolioIcon = /*#__PURE__*/ createIcon({
  name: 'PortfolioIcon',
  size: [18, 24],
  kind: 'line',
  strokeWidth: 1.2,
  draw: ({ line }) => <path d="M1.5 6.5h5l1.5 2h8.5v9.5h-15ZM1.5 11h15" {...line} />,
});
