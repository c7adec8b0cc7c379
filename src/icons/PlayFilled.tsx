/*
 * Fills a rounded play triangle; the fillOpacity in style overrides a fill-opacity attribute or an
 * inherited value.
 */
import { createIcon } from './createIcon';

export const PlayFilled = /*#__PURE__*/ createIcon({
  name: 'PlayFilled',
  size: [18, 20],
  kind: 'solid',
  draw: ({ color }) => (
    <path
      d="M0 2.5A2.5 2.5 0 0 1 3.7.3l13 7.5a2.5 2.5 0 0 1 0 4.4l-13 7.5A2.5 2.5 0 0 1 0 17.5Z"
      fill={color}
      style={{ fillOpacity: 1 }}
    />
  ),
});
