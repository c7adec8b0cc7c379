const PIXEL_FONT_SIZE = /font-size\s*:\s*(\d+(?:\.\d+)?)px/gi;

/** On a screen narrower than the design, the font sizes inside markup shrink with it, as those of our own sheets do. */
export function getResponsiveHtml(html: string, designWidth = 402): string {
  if (window.innerWidth >= designWidth) return html;
  return html.replace(PIXEL_FONT_SIZE, (_, pixels: string) =>
    Number(pixels) <= 1
      ? `font-size: ${pixels}px`
      : `font-size: ${Math.round((Number(pixels) * 10_000) / designWidth) / 100}vw`,
  );
}
