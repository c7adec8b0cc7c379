import { useLayoutEffect, useRef, useState } from 'react';

interface Heights {
  /** Of all chips. */
  containerHeight: number;
  /** Of the rows that stay. */
  collapseHeight: number;
}

function measure(container: HTMLElement | null, rows: number): Heights | undefined {
  const chip = container?.firstElementChild;
  if (!container || !chip) return undefined;
  const { marginTop, marginBottom } = getComputedStyle(chip);
  const margins = (Number.parseFloat(marginTop) || 0) + (Number.parseFloat(marginBottom) || 0);
  return {
    containerHeight: container.scrollHeight,
    collapseHeight: Math.ceil(chip.getBoundingClientRect().height + margins) * rows,
  };
}

/** Lets an area of chips be cut to so many rows. It starts with all of them. */
export function useFilterShowMoreLess(rows: number) {
  const containerRef = useRef<HTMLDivElement>(null);
  const [heights, setHeights] = useState<Heights>();
  const [expanded, setExpanded] = useState(true);

  useLayoutEffect(() => {
    const update = () => setHeights(measure(containerRef.current, rows));
    update();
    window.addEventListener('resize', update);
    return () => window.removeEventListener('resize', update);
  }, [rows]);

  return {
    containerRef,
    expanded,
    setExpanded,
    canCollapse: heights !== undefined && heights.collapseHeight < heights.containerHeight,
    maxHeight: heights && (expanded ? heights.containerHeight + 2 : heights.collapseHeight),
  };
}
