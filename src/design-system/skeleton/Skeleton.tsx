import type { CSSProperties } from 'react';
import LoadingSkeleton from 'react-loading-skeleton';
import 'react-loading-skeleton/dist/skeleton.css';

export interface SkeletonProps {
  width?: string | number;
  height?: string | number;
  borderRadius?: string | number;
  circle?: boolean;
  /** How many lines; a fraction shortens the last one. */
  count?: number;
  baseColor?: string;
  highlightColor?: string;
  enableAnimation?: boolean;
  /** Class of each line, beside "react-loading-skeleton", by which style sheets reach the lines. */
  className?: string;
  containerClassName?: string;
  style?: CSSProperties;
}

/** Grey lines in the shape of the content to come. */
export function Skeleton(options: SkeletonProps) {
  return <LoadingSkeleton {...options} />;
}
