import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { AllocationTitle } from './AllocationTitle';

interface AllocationChartSkeletonProps {
  /**
   * Moves the ring and also decides whether title and subtitle are shown; without it those two
   * have no effect.
   */
  webLayout: boolean;
  title: string | undefined;
  subtitle: string | undefined;
  /** How many rows the legend will have. */
  legendLimit: number;
}

export function AllocationChartSkeleton({
  webLayout,
  title,
  subtitle,
  legendLimit,
}: AllocationChartSkeletonProps) {
  // Built once and placed in one of two spots below, never in both. Like the legend rows it is
  // hidden from screen readers, while the title in the web layout stays readable.
  const ring = (
    <div className="pie-chart-content__chart pie-chart-skeleton__ring-wrap" aria-hidden>
      <Skeleton circle width="100%" height="100%" style={{ display: 'block' }} />
      <span className="pie-chart-skeleton__ring-hole" />
    </div>
  );
  return (
    <div
      className={joinClasses(
        'pie-chart-content pie-chart-content--loading',
        webLayout && 'pie-chart-content--web',
      )}
    >
      {webLayout && (
        <div className="pie-chart-content__web-header">
          {ring}
          <AllocationTitle title={title} subtitle={subtitle} />
        </div>
      )}
      <div className="pie-chart-content__right">
        {!webLayout && ring}
        <div className="pie-chart-legend-wrap" aria-hidden>
          <div className="pie-chart-legend">
            <Repeated times={legendLimit}>
              <div className="pie-chart-legend__item pie-chart-legend__item--skeleton">
                <Skeleton width={13} height={13} containerClassName="pie-chart-skeleton__swatch" />
                <Skeleton width="100%" height={10} containerClassName="pie-chart-skeleton__line" />
                <Skeleton width={42} height={10} containerClassName="pie-chart-skeleton__value" />
              </div>
            </Repeated>
          </div>
        </div>
      </div>
    </div>
  );
}
