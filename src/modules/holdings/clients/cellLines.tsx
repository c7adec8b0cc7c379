import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CheckCircleSolid } from '@/icons/CheckCircleSolid';
import { WarningCircleSolid } from '@/icons/WarningCircleSolid';
import { XSolid } from '@/icons/XSolid';
import styles from './ClientRow.module.css';

const MARKS = {
  good: <CheckCircleSolid className={styles.checkIcon} width={16} height={16} aria-hidden />,
  warning: <WarningCircleSolid width={16} height={16} aria-hidden />,
  fault: <XSolid width={14} height={14} color="#D0021B" aria-hidden />,
};

interface MarkedProps {
  mark: keyof typeof MARKS | undefined;
  /** For those who don't see the mark, where the text doesn't say the same. */
  meaning?: string;
  children: ReactNode;
}

/** A text with the icon of its status after it. */
export function Marked({ mark, meaning, children }: MarkedProps) {
  return (
    <span className={styles.marked}>
      <span>{children}</span>
      {mark && MARKS[mark]}
      {mark && meaning && <span className="sr-only"> ({meaning})</span>}
    </span>
  );
}

interface PartyLineProps {
  name: 'partyName' | 'partyId' | 'username' | 'email' | 'phone';
  value: string;
  isFaulty?: boolean;
}

/** One of a party's details after its label. */
export function PartyLine({ name, value, isFaulty = false }: PartyLineProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement.partyDetails' });
  return (
    <p className={joinClasses(styles.detailRow, styles[name])} title={value}>
      <span className={styles.detailLabel}>{t(name)}: </span>
      {isFaulty ? (
        <Marked mark="fault" meaning={t('faulty')}>
          <span className={styles.detailValueMissing}>{value}</span>
        </Marked>
      ) : (
        value
      )}
    </p>
  );
}
