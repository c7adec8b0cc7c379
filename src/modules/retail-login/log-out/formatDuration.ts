/** As in "1 hour 0 minutes 5 seconds"; empty when there is no duration. */
export function formatDuration(
  seconds: number,
  nameUnit: (unit: 'hour' | 'minute' | 'seconds') => string,
): string {
  if (!seconds) return '';
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return [
    hours ? `${hours} ${nameUnit('hour')}` : '',
    hours || minutes ? `${minutes} ${nameUnit('minute')}` : '',
    `${seconds % 60} ${nameUnit('seconds')}`,
  ].join(' ');
}
