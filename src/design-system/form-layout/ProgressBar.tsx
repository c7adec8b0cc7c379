import type { CSSProperties } from 'react';
import { useWindowWidth } from '../responsive/useWindowWidth';
import { joinClasses } from '../styles/joinClasses';
import styles from './ProgressBar.module.css';

export interface ProgressBarProps {
  /** How much of the bar is filled, 0 to 100. */
  percent: number;
  /** The progress that assistive technology reads, where it differs from the look. */
  reportedPercent?: number;
  'aria-label'?: string;
  /** What of the window's width the bar leaves out, in px. */
  widthOffset?: number;
  isDesktop?: boolean;
}

/** How far the bar reaches beyond the card in front of it. */
const EDGE = 8;
const DESIGN_WIDTH = 402;

/** The strip of colour that shows above a form's card and grows with each step. */
export function ProgressBar({
  percent,
  reportedPercent = percent,
  'aria-label': label = 'Form progress',
  widthOffset = 0,
  isDesktop = false,
}: ProgressBarProps) {
  const width = Math.max(0, useWindowWidth() - widthOffset);
  const edge = width >= DESIGN_WIDTH ? `${EDGE}px` : `${((EDGE / DESIGN_WIDTH) * 100).toFixed(5)}vw`;
  const baseStyle = {
    '--progress-width': `calc(${width}px + ${edge} + ${edge})`,
    '--progress-offset-top': `-${edge}`,
    '--progress-offset-left': `-${edge}`,
  };
  const fillStyle = {
    '--progress-info-radius': `0 ${edge} 0 0`,
    '--progress-info-offset-left': edge,
    width: `${(percent * width) / 100}px`,
  };

  return (
    <div
      className={joinClasses(styles.base, isDesktop && styles.isDesktop)}
      style={baseStyle as CSSProperties}
      role="progressbar"
      aria-label={label}
      aria-valuenow={reportedPercent}
      aria-valuemin={0}
      aria-valuemax={100}
      data-testid="progress-bar-base"
    >
      <div
        className={styles.progressInfo}
        style={fillStyle as CSSProperties}
        data-testid="progress-bar-center"
      />
    </div>
  );
}
