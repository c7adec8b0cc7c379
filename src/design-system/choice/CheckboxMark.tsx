import styles from './Checkbox.module.css';

interface CheckboxMarkProps {
  /** A disc instead of the square with the brand's sharp corner. */
  isRound: boolean;
  isChecked: boolean;
  fillColor?: string;
}

const GREY = 'var(--zv-grey-50, #b2b2b2)';

/** The drawn box with its tick. One drawing for both states, so that the change can fade. */
export function CheckboxMark({ isRound, isChecked, fillColor }: CheckboxMarkProps) {
  const color = fillColor ?? `var(--zv-green-main, ${isRound ? '#00a758' : '#38d200'})`;
  const style = { fill: isChecked ? color : 'transparent', stroke: isChecked ? color : GREY };
  return (
    <svg className={styles.checkboxIcon} viewBox="0 0 24 24" fill="none" strokeWidth={2} aria-hidden="true">
      {isRound ? (
        <circle cx="12" cy="12" r="11" style={style} />
      ) : (
        <path
          d="M22 2H8a6 6 0 0 0-6 6v8a6 6 0 0 0 6 6h8a6 6 0 0 0 6-6Z"
          strokeLinejoin="round"
          style={style}
        />
      )}
      <path
        d="m7.2 12.4 3.3 3.3 6.3-7"
        stroke="#fff"
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={isChecked ? 1 : 0}
      />
    </svg>
  );
}
