import styles from './HighlightLabelGroup.module.css';

interface HighlightLabel {
  label: string;
  value: string;
  comment?: string;
}

/** Figures of an offer, for a widget. No template of the back end asks for it yet. */
export function HighlightLabelGroup({ rows }: { rows: readonly HighlightLabel[] }) {
  return (
    <dl className={styles.group}>
      {rows.map(({ label, value, comment }) => (
        <div key={label} className={styles.row}>
          <dt>{label}</dt>
          <dd className={styles.value}>{value}</dd>
          {comment && <dd>{comment}</dd>}
        </div>
      ))}
    </dl>
  );
}
