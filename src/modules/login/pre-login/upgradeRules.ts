/** What the upgrade file says to one platform. */
export interface PlatformUpgradeSettings {
  /** The oldest version that clients may use, such as "5.10.0". */
  allowedVersion?: string;
  /** The same for relationship managers, where it differs. */
  rmAllowedVersion?: string;
  /** The app's page in the store. */
  updateURL?: string;
}

export interface UpgradeFile {
  settings?: { wrapper?: { iphone?: PlatformUpgradeSettings; android?: PlatformUpgradeSettings } };
}

/** Harmony devices follow Android's settings. */
export function pickPlatformUpgradeSettings(
  file: UpgradeFile,
  isIOS: boolean,
): PlatformUpgradeSettings | undefined {
  const wrapper = file.settings?.wrapper;
  return isIOS ? wrapper?.iphone : wrapper?.android;
}

/** Only the digits count: "9-beta2" is 92. */
const versionPartToNumber = (part = ''): number => Number(part.replace(/\D/g, ''));

export function isVersionAtLeast(current: string, required: string): boolean {
  const [own, least] = [current.split('.'), required.split('.')];
  for (let place = 0; place < Math.max(own.length, least.length); place += 1) {
    const difference = versionPartToNumber(own[place]) - versionPartToNumber(least[place]);
    if (difference !== 0) return difference > 0;
  }
  return true;
}
