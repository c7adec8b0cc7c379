/*
 * Shows one performance figure as a coloured percentage, a privacy mask or a dash. A missing value
 * is checked first, so it gives a dash in privacy mode too.
 */
import { HideAmount } from '../common/HideAmount';
import styles from './PerformanceFigure.module.css';
import { formatPercentMagnitude } from './periodPerformance';

interface PerformanceFigureProps {
  /** In per cent. */
  value: number | undefined;
  isPrivacyMode: boolean;
}

export function PerformanceFigure({ value, isPrivacyMode }: PerformanceFigureProps) {
  if (value === undefined) return <span className={styles.neutral}>-</span>;
  return isPrivacyMode ? <HideAmount className={styles.hideAmount} /> : <SignedPercentage value={value} />;
}

/** The triangle tells gain from loss to the eye, the sign to the ear. */
function SignedPercentage({ value }: { value: number }) {
  // Zero counts as a gain. For -13.4 the magnitude is printed as 13.4% and the minus is added for
  // screen readers only.
  const isLoss = value < 0;
  return (
    <span className={isLoss ? styles.decrease : styles.increase}>
      <span className={isLoss ? styles.down : styles.up} aria-hidden />
      {isLoss && <span className="sr-only">-</span>}
      {formatPercentMagnitude(value)}%
    </span>
  );
}
