/*
 * Measures rich text in a hidden box, then draws it in two pieces: the lines above the last, and
 * the last line with its button. The markup goes through the sanitizer to splitHtml, which asks
 * the ruler where lines break. Until there is a split, the whole text is drawn and clamped by CSS.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { useSanitizer } from '@/design-system/text/useSanitizer';
import { withRuler } from '../../core/Ruler';
import { useOffersTexts } from '../../locales/useOffersTexts';
import styles from './Ellipsis.module.css';
import { type ClampSplit, splitHtml } from './splitHtml';

interface EllipsisProps {
  /** Markup. */
  children: string;
  /**
   * With 3, two lines go to split.html and the rest to the third. With 1, all the text is the
   * rest, so even a short one gets the button.
   */
  rows: number;
  className?: string;
}

/** Rich text cut to a number of lines; a button at the end of the last one opens the whole of it. */
export function Ellipsis({ children, rows, className }: EllipsisProps) {
  const { more, less } = useOffersTexts('content-feed');
  const sanitize = useSanitizer(children);
  const rulerBox = useRef<HTMLDivElement>(null);
  const [expanded, setExpanded] = useState(false);
  // Undefined means not measured yet. A split with an empty remainder means that the text fits
  // above the last line, and then no button is drawn.
  const [split, setSplit] = useState<ClampSplit>();

  // A layout effect runs before the browser paints, so a split made here replaces the clamped text
  // without a flicker.
  useLayoutEffect(() => {
    const box = rulerBox.current;
    if (!box || !sanitize) return setSplit(undefined);
    setSplit(withRuler(box, sanitize, (ruler) => splitHtml(sanitize(children), rows, ruler)));
  }, [children, rows, sanitize]);

  return (
    <div className={joinClasses(styles.container, className)}>
      <div ref={rulerBox} className={styles.hiddenContainer} />
      {!split && <SafeHtml className={styles.unmeasured} style={{ WebkitLineClamp: rows }} html={children} />}
      {split && <SafeHtml html={expanded ? children : split.html} />}
      {split?.remainingHtml && (
        <div className={styles.lastLine}>
          {!expanded && <SafeHtml className={styles.ellipsis} html={split.remainingHtml} />}
          <Button
            variant="lightSecondary"
            className={styles.toggle}
            aria-expanded={expanded}
            onClick={() => setExpanded(!expanded)}
          >
            {expanded ? less : more}
          </Button>
        </div>
      )}
    </div>
  );
}
