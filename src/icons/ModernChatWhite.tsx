/*
 * Passes 'white' to the drawing that ModernChat uses, so both keep one shape.
 */
import { createIcon } from './createIcon';
import { modernChatDrawing } from './modernChatDrawing';

export const ModernChatWhite = /*#__PURE__*/ createIcon({
  name: 'ModernChatWhite',
  size: 24,
  kind: 'fixed',
  draw: () => modernChatDrawing('white'),
});
