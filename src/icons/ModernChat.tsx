/*
 * Passes 'black' to modernChatDrawing, so a change of shape belongs there.
 */
import { createIcon } from './createIcon';
import { modernChatDrawing } from './modernChatDrawing';

export const ModernChat = /*#__PURE__*/ createIcon({
  name: 'ModernChat',
  size: 24,
  kind: 'fixed',
  draw: () => modernChatDrawing('black'),
});
