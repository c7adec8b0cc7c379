/** Strokes in a display-p3 colour; a browser that doesn't know such colours drops it and keeps the stroke attribute. */
export function wideGamutStroke(channels: string) {
  return { stroke: `color(display-p3 ${channels})`, strokeOpacity: 1 };
}
