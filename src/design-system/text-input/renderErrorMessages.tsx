import type { ReactNode } from 'react';
import { WarningCircle } from '@/icons/WarningCircle';
import styles from './error-message.module.css';
import { type FieldErrorProps, hasErrorMessages, processErrorMessages } from './fieldErrors';
import { InlineFeedBack } from './InlineFeedBack';

interface ErrorMessages extends FieldErrorProps {
  /** The id by which the field is described. */
  errorId?: string;
  className?: string;
  icon?: ReactNode;
}

/** The error lines under a field; nothing unless its status is "error" and it has messages. */
export function renderErrorMessages({
  status,
  errMessage,
  errorId,
  className = styles.errorContainer,
  icon = <WarningCircle />,
}: ErrorMessages): ReactNode {
  if (!hasErrorMessages(status, errMessage)) return null;
  return (
    <div id={errorId} role="alert" aria-live="polite" className={className}>
      {processErrorMessages(errMessage).map((message, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two checks may say the same
        <div key={`${index} ${message}`} className={styles.errorMessage}>
          {/* The list speaks for its lines; a line that is a live region too would be read twice. */}
          <InlineFeedBack variant="error" message={message} icon={icon} role="presentation" />
        </div>
      ))}
    </div>
  );
}
