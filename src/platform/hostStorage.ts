import { safeLocalStorage } from '@/services/browserStorage';

const PREFIX = 'phone-host:';

/** What the phone keeps for the app, also when the page is loaded again. */
export const hostStorage = {
  read: <T>(name: string, fallback: T): T => {
    const text = safeLocalStorage.getItem(PREFIX + name);
    return text === null ? fallback : (JSON.parse(text) as T);
  },
  write: (name: string, value: unknown): void =>
    safeLocalStorage.setItem(PREFIX + name, JSON.stringify(value)),
  remove: (name: string): void => safeLocalStorage.removeItem(PREFIX + name),
};
