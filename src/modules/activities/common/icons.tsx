/*
 * Defines the line icons of the activities module, each drawn in a square frame of its own size.
 */
import { createIcon } from '@/icons/createIcon';

/**
 * The mark before the call tells the bundler that it may drop the icon when nothing imports it.
 */
export const FileArrowDownIcon = /*#__PURE__*/ createIcon({
  name: 'FileArrowDownIcon',
  size: 32,
  kind: 'line',
  strokeWidth: 1.4,
  // The arrow's shaft ends at 16,22; the relative move then goes to 13,19, where the head starts.
  draw: ({ line }) => (
    <path
      d="M18 6h-8a1.5 1.5 0 0 0-1.5 1.5v17A1.5 1.5 0 0 0 10 26h12a1.5 1.5 0 0 0 1.5-1.5v-13L18 6v5.5h5.5M16 15v7m-3-3 3 3 3-3"
      {...line}
    />
  ),
});

export const StatementItemIcon = /*#__PURE__*/ createIcon({
  name: 'StatementItemIcon',
  size: 24,
  kind: 'line',
  strokeWidth: 1.2,
  draw: ({ line }) => (
    <>
      <rect x="4.5" y="8" width="15" height="10.5" rx="1.5" {...line} />
      <path d="M9 8V6.5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1V8M4.5 12.5c4.5 2 10.5 2 15 0" {...line} />
    </>
  ),
});

export const CifIcon = /*#__PURE__*/ createIcon({
  name: 'CifIcon',
  size: 24,
  kind: 'line',
  strokeWidth: 1.2,
  draw: ({ line }) => (
    <>
      <rect x="4" y="6" width="16" height="12" rx="1.5" {...line} />
      <circle cx="9.5" cy="11" r="1.7" {...line} />
      <path d="M6.8 15.2a3 3 0 0 1 5.4 0M14.5 10.5h3m-3 3h3" {...line} />
    </>
  ),
});
