import { safeLocalStorage } from '@/services/browserStorage';
import { HashUtils } from '@/services/crypto/HashUtils';

/** After so many invitations a log-in invites no more. */
const MOST_INVITATIONS = 3;

/** The days on which a user was invited to register for notifications, in local storage, joined by commas. */
export function getStorageKey(userId: string): string {
  return `POP_NOTIFICATION_INTRO_DATE_FOR_USER${HashUtils.sha256(userId)}`;
}

/** Today as the device writes it. */
function getCurrentDate(): string {
  return new Date().toLocaleDateString();
}

/** Whether the user has seen the invitation today, or often enough. */
export function checkIsViewedInDifferenceThreeDays(userId: string): boolean {
  const dates = safeLocalStorage.getItem(getStorageKey(userId))?.split(',') ?? [];
  return dates.length >= MOST_INVITATIONS || dates.at(-1) === getCurrentDate();
}

export function setTodayNotificationIntroViewed(userId: string): void {
  const key = getStorageKey(userId);
  const earlier = safeLocalStorage.getItem(key);
  safeLocalStorage.setItem(key, earlier ? `${earlier},${getCurrentDate()}` : getCurrentDate());
}
