/** In this order: most browsers also carry the names of those that they descend from. */
const BROWSERS: readonly [RegExp, string][] = [
  [/msie\s|trident\//i, 'Internet Explorer'],
  [/edg\//i, 'Microsoft Edge'],
  [/opr\//i, 'Opera'],
  [/qqbrowser\//i, 'QQ Browser'],
  [/qihoobrowser\/|360[se]e\//i, '360 Browser'],
  [/ucbrowser\//i, 'UC Browser'],
  [/firefox\//i, 'Firefox'],
  [/chrome\/|crios\//i, 'Chrome'],
  [/safari\//i, 'Safari'],
];

export function getBrowserName(): string {
  const userAgent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
  return BROWSERS.find(([mark]) => mark.test(userAgent))?.[1] ?? 'Unknown';
}
