const pad = (count: number) => String(count).padStart(2, '0');

function split(seconds: number) {
  const whole = Number.isFinite(seconds) ? Math.max(Math.floor(seconds), 0) : 0;
  return { hours: Math.floor(whole / 3600), rest: `${pad(Math.floor(whole / 60) % 60)}:${pad(whole % 60)}` };
}

/** "01:35", and from an hour on "1:02:03". A placeholder has dashes for digits. */
export function formatDuration(seconds: number, isPlaceholder = false): string {
  const { hours, rest } = split(seconds);
  const text = hours > 0 ? `${hours}:${rest}` : rest;
  return isPlaceholder ? text.replace(/\d/g, '–') : text;
}

/** As analytics write it: "00:01:35". */
export function formatMediaLength(seconds: number): string {
  const { hours, rest } = split(seconds);
  return `${pad(hours)}:${rest}`;
}
