/** Reads a hex colour's channels in the wider display-p3 space. */
function displayP3(hex: string): string {
  const channels = [1, 3, 5].map((at) => (Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(4));
  return `color(display-p3 ${channels.join(' ')})`;
}

/** The style beside a stroke attribute: browsers that don't know display-p3 drop it and keep the attribute. */
export function wideGamutStroke(hex: string) {
  return { stroke: displayP3(hex), strokeOpacity: 1 };
}

/** The style beside a fill attribute, likewise. */
export function wideGamutFill(hex: string) {
  return { fill: displayP3(hex), fillOpacity: 1 };
}
