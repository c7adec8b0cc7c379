import { createIcon } from './createIcon';
import { warningDiscDrawing } from './warningDiscDrawing';

export const WarningCircleSolid = /*#__PURE__*/ createIcon({
  name: 'WarningCircleSolid',
  size: 16,
  kind: 'fixed',
  draw: () => warningDiscDrawing('#D0021B'),
});
