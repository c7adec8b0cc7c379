/*
 * Makes four star icons from one shared path, so they differ only in name, size and fill.
 */
import { createIcon } from '@/icons/createIcon';

const createStar = (name: string, size: number, fill: string) =>
  createIcon({
    name,
    size,
    viewBox: '0 0 10 10',
    kind: 'fixed',
    // The path is drawn for the 10 by 10 viewBox; a changed size only scales it.
    draw: () => <path d="M5 0q.7 4.3 5 5-4.3.7-5 5-.7-4.3-5-5 4.3-.7 5-5" fill={fill} />,
  });

export const SvgTagStar = createStar('SvgTagStar', 10, '#F5A623');
export const SvgLabelLeftStar1 = createStar('SvgLabelLeftStar1', 10, '#0474EC');
export const SvgLabelLeftStar2 = createStar('SvgLabelLeftStar2', 7, '#7FB8F5');
export const SvgLabelRightStar = createStar('SvgLabelRightStar', 7, '#2772C7');
