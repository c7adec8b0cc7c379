/*
 * Shows the store's toast and empties the entry after three seconds, which hides it again. The
 * live region stays in the page without a toast, so that screen readers notice the text when it
 * arrives.
 */
import { useEffect } from 'react';
import { CopySimple } from '@/icons/CopySimple';
import { useProductDataStore } from '../model/useProductDataStore';
import styles from './GlobalToast.module.css';

/**
 * The keys are the names that `toastContent.icon` may hold.
 */
const ICONS = { CopySimple };
const SHOWN_FOR = 3000;

/** Shows for a moment what any screen of the module puts into `toastContent`. */
export function GlobalToast() {
  const toastContent = useProductDataStore((state) => state.toastContent);
  const Icon = toastContent.icon && ICONS[toastContent.icon];

  // New content, even with the same text in a new object, clears the old timer and gets its full
  // 3000 ms.
  useEffect(() => {
    if (!toastContent.text) return;
    const timer = setTimeout(() => useProductDataStore.getState().setToastContent({}), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [toastContent]);

  return (
    <div className={styles.wrapper} aria-live="polite">
      {toastContent.text && (
        <p className={styles.toast}>
          {Icon && <Icon width={18} height={18} color="#fff" aria-hidden />}
          {toastContent.text}
        </p>
      )}
    </div>
  );
}
