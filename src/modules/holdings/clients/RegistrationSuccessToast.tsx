import { useEffect } from 'react';
import { MessageBox, type MessageType } from '@/design-system/toast/MessageBox';
import styles from './RegistrationSuccessToast.module.css';

interface RegistrationSuccessToastProps {
  message: string;
  type?: MessageType;
  /** In milliseconds. */
  duration?: number;
  /** The caller then takes the toast away. Another function starts the time anew. */
  onDismiss: () => void;
}

export function RegistrationSuccessToast({
  message,
  type = 'success',
  duration = 3000,
  onDismiss,
}: RegistrationSuccessToastProps) {
  useEffect(() => {
    const timer = setTimeout(onDismiss, duration);
    return () => clearTimeout(timer);
  }, [duration, onDismiss]);

  return (
    <div className={styles.toast}>
      <MessageBox id={0} type={type} content={message} />
    </div>
  );
}
