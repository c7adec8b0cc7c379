interface Size {
  width: number;
  height: number;
}

const SIDE_PANEL = 320;
const WIDE_FROM = 1500;
const SCALED_FROM = 375;

/** The styles that fit a device's frame into the window. A small phone stays unscaled, where the last device stood. */
export function placeDevice(device: Size, window: Size): Partial<CSSStyleDeclaration> {
  const centred = { left: '50%', marginLeft: `${-device.width / 2}px` };
  if (device.width < SCALED_FROM) return { ...centred, transform: 'scale(1)' };

  const isWide = device.width >= WIDE_FROM;
  const room = isWide ? Math.max(window.width - SIDE_PANEL, 0.7 * window.width) : window.width;
  const zoom = 0.95 * Math.min(room / device.width, window.height / device.height);
  return {
    position: 'absolute',
    top: '20px',
    transform: `scale(${Number(zoom.toFixed(3))})`,
    ...(isWide
      ? { left: `${SIDE_PANEL}px`, marginLeft: '0', transformOrigin: 'top left' }
      : { ...centred, transformOrigin: 'top center' }),
  };
}
