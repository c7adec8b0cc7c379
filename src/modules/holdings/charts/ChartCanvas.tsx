import type { ChartData, ChartOptions, ChartType } from 'chart.js';
import { useEffect, useRef, useState } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './ChartCanvas.module.css';
import type { DrawnChart } from './drawChart';
import { useIsNearView } from './useIsNearView';

interface ChartCanvasProps<Type extends ChartType> {
  type: Type;
  data: ChartData<Type>;
  options: ChartOptions<Type>;
  className?: string | undefined;
  /** What the chart shows, for those who don't see it, and for all when it can't be drawn. */
  figures?: { label: string; lines: readonly string[] };
}

/** A chart in a place of its own size; what draws it is fetched when the first one comes near the view. */
export function ChartCanvas<Type extends ChartType>({
  type,
  data,
  options,
  className,
  figures,
}: ChartCanvasProps<Type>) {
  const canvasRef = useRef<HTMLCanvasElement>(null);
  const [chart, setChart] = useState<DrawnChart>();
  const [hasFailed, setFailed] = useState(false);
  const [placeRef, isNearView] = useIsNearView();
  const newest = useRef({ data, options });

  useEffect(() => {
    newest.current = { data, options };
    chart?.show(data, options);
  }, [chart, data, options]);

  useEffect(() => {
    if (!isNearView) return;
    let drawn: DrawnChart | undefined;
    let isGone = false;
    const load = async () => {
      const { drawChart } = await import('./drawChart');
      if (isGone || !canvasRef.current) return;
      drawn = drawChart(canvasRef.current, type, newest.current.data, newest.current.options);
      setChart(drawn);
    };
    load().catch(() => setFailed(true));
    return () => {
      isGone = true;
      drawn?.remove();
      setChart(undefined);
    };
  }, [isNearView, type]);

  return (
    <div ref={placeRef} className={joinClasses(styles.place, className)}>
      {!hasFailed && <canvas ref={canvasRef} className={styles.canvas} aria-hidden />}
      {figures && (
        <ul className={hasFailed ? styles.figures : 'sr-only'} aria-label={figures.label}>
          {figures.lines.map((line) => (
            <li key={line}>{line}</li>
          ))}
        </ul>
      )}
    </div>
  );
}
