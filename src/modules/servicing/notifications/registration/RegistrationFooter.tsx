import { PillButton } from '@/design-system/button/PillButton';
import styles from './registration.module.css';

interface RegistrationFooterProps {
  cancel: string;
  proceed: string;
  canProceed?: boolean;
  onCancel: () => void;
  onProceed: () => void;
}

export function RegistrationFooter({
  cancel,
  proceed,
  canProceed = true,
  onCancel,
  onProceed,
}: RegistrationFooterProps) {
  return (
    <div className={styles.footer}>
      <PillButton variant="lightSecondary" onClick={() => onCancel()}>
        {cancel}
      </PillButton>
      <PillButton variant="lightPrimary" isDisabled={!canProceed} onClick={() => onProceed()}>
        {proceed}
      </PillButton>
    </div>
  );
}
