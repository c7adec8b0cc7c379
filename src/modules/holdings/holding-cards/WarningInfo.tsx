import { createIcon } from '@/icons/createIcon';
import styles from './WarningInfo.module.css';

const WarningIcon = /*#__PURE__*/ createIcon({
  name: 'WarningIcon',
  size: [24, 25],
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="12" cy="12.5" r="10" fill="#FCAE5D" />
      <path d="M12 7v6.5M12 17.5v.01" stroke="white" strokeWidth="2.2" strokeLinecap="round" />
    </>
  ),
});

/** What the client has to know to read the figures beside it. */
export function WarningInfo({ warningMsg }: { warningMsg: string }) {
  return (
    <div className={styles.box}>
      <WarningIcon className={styles.icon} aria-hidden />
      <p>{warningMsg}</p>
    </div>
  );
}
