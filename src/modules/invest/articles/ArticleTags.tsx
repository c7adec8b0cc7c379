/*
 * Draws as many tags as fit a number of lines, with a marker when some are left out. The first
 * render draws every tag, a layout effect measures them and asks `fitTags` for the count, and the
 * second render cuts the row. Measuring needs all tags in the document, so `ArticleTags` remounts
 * `FittedTags` by its key for each new fit.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useWindowWidth } from '@/design-system/responsive/useWindowWidth';
import styles from './ArticleTags.module.css';
import { fitTags } from './fitTags';

const MARKER = '...';

interface ArticleTagsProps {
  tags: readonly string[];
  shownLines: number;
}

/** As many tags as the lines hold, and a marker for the rest. */
export function ArticleTags(props: ArticleTagsProps) {
  // Part of the key below: without it, a row cut in a narrow window would stay cut after the
  // window widens.
  const windowWidth = useWindowWidth();
  // Each fit starts from all tags drawn in full.
  return <FittedTags key={JSON.stringify([props.tags, props.shownLines, windowWidth])} {...props} />;
}

function FittedTags({ tags, shownLines }: ArticleTagsProps) {
  const row = useRef<HTMLSpanElement>(null);
  const [count, setCount] = useState(tags.length);

  // A layout effect runs before the browser paints, so the uncut row is not seen. The tags are no
  // dependency, since new ones remount the component.
  useLayoutEffect(() => {
    if (!row.current) return;
    // On mount the count equals the number of tags, so the children are tags alone, without a
    // marker among them.
    const widths = [...row.current.children].map(getTagWidth);
    const { width } = row.current.getBoundingClientRect();
    setCount(fitTags(widths, { width, lines: shownLines, markerWidth: getEllipsisWidth(row.current) }));
  }, [shownLines]);

  return (
    <span ref={row} className={styles.tags}>
      {tags.slice(0, count).map((tag, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the row is drawn anew when they change
        <span key={place} className={styles.tag}>
          {tag}
        </span>
      ))}
      {count < tags.length && <span className={styles.marker}>{MARKER}</span>}
    </span>
  );
}

/**
 * The bounding box leaves margins out, so they are added. Rounding up keeps fractions from
 * overfilling a line: a box of 50.2 with margins of 4 and 4 counts as 59.
 */
function getTagWidth(tag: Element): number {
  const { marginLeft, marginRight } = getComputedStyle(tag);
  const margins = (Number.parseFloat(marginLeft) || 0) + (Number.parseFloat(marginRight) || 0);
  return Math.ceil(tag.getBoundingClientRect().width + margins);
}

/**
 * The probe is removed before React touches the row again, because React does not know of this
 * node.
 */
function getEllipsisWidth(row: Element): number {
  const probe = Object.assign(document.createElement('span'), { className: styles.tag, textContent: MARKER });
  row.append(probe);
  const { width } = probe.getBoundingClientRect();
  probe.remove();
  return width;
}
