type BrowserStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** A browser that blocks cookies denies even the look at its storage; another refuses to write once that is full. */
function withoutFailing(find: () => Storage): BrowserStorage {
  const attempt = <T>(use: (storage: Storage) => T): T | null => {
    try {
      return use(find());
    } catch {
      return null;
    }
  };
  return {
    getItem: (key) => attempt((storage) => storage.getItem(key)),
    setItem: (key, value) => void attempt((storage) => storage.setItem(key, value)),
    removeItem: (key) => void attempt((storage) => storage.removeItem(key)),
  };
}

/** Local storage; empty where the browser denies it. */
export const safeLocalStorage = withoutFailing(() => window.localStorage);
/** Session storage; empty where the browser denies it. */
export const safeSessionStorage = withoutFailing(() => window.sessionStorage);
