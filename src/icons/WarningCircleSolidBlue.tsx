import { createIcon } from './createIcon';
import { warningDiscDrawing } from './warningDiscDrawing';

export const WarningCircleSolidBlue = /*#__PURE__*/ createIcon({
  name: 'WarningCircleSolidBlue',
  size: 16,
  kind: 'fixed',
  draw: () => warningDiscDrawing('#2772C7'),
});
