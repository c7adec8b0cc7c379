/**
 * Renders a title and subtitle beside a chart, each only when it has text, and no wrapper at all
 * when both are missing or empty.
 */
interface AllocationTitleProps {
  title: string | undefined;
  subtitle: string | undefined;
}

export function AllocationTitle({ title, subtitle }: AllocationTitleProps) {
  if (!title && !subtitle) return null;
  return (
    <div className="pie-chart-content__web-info">
      {title && <p className="pie-chart-content__title--web">{title}</p>}
      {subtitle && <p className="pie-chart-content__subtitle--web">{subtitle}</p>}
    </div>
  );
}
