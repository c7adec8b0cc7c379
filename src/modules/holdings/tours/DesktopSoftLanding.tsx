export function DesktopSoftLanding() {
  return null;
}
