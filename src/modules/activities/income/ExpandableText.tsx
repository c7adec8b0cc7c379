/*
 * Measures whether its line is too narrow for the text, and enables the button and shows the caret
 * only then.
 */
import { useEffect, useRef, useState } from 'react';
import { CaretDown } from '@/icons/CaretDown';
import styles from './ExpandableText.module.css';

/** A text on one line. When that cuts it, a press shows all of it. */
export function ExpandableText({ text }: { text: string }) {
  const lineRef = useRef<HTMLSpanElement>(null);
  const [isCut, setCut] = useState(false);
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    const line = lineRef.current;
    // Not measured while open: text shown in full would no longer count as cut, which would
    // disable the button that closes it. Closing runs the effect again.
    if (!line || isOpen) return;
    const observer = new ResizeObserver(() => setCut(line.scrollWidth > line.clientWidth));
    observer.observe(line);
    return () => observer.disconnect();
  }, [isOpen]);

  return (
    <button
      type="button"
      className={styles.expandable}
      disabled={!isCut}
      aria-expanded={isCut ? isOpen : undefined}
      onClick={() => setOpen(!isOpen)}
    >
      <span ref={lineRef} className={styles.text}>
        {text}
      </span>
      {isCut && <CaretDown className={styles.chevron} aria-hidden />}
    </button>
  );
}
