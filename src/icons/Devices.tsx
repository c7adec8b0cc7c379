/*
 * A monitor on a stand beside a phone; the monitor outline runs from (5, 7) round to (11.5, 16),
 * staying open where the phone stands.
 */
import { createIcon } from './createIcon';

export const Devices = /*#__PURE__*/ createIcon({
  name: 'Devices',
  size: 24,
  kind: 'line',
  strokeWidth: 1.5,
  draw: ({ line }) => (
    <>
      <path d="M5 7V5.25a1 1 0 0 1 1-1h14.25a1 1 0 0 1 1 1V15a1 1 0 0 1-1 1H11.5" {...line} />
      <path d="M15.5 16v3.75" {...line} />
      <path d="M12 19.75h7" {...line} />
      <rect x="2.75" y="9.75" width="6" height="10" rx="1" {...line} />
    </>
  ),
});
