import type { ReactNode } from 'react';
import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import type { BiometricType } from '@/services/bridge/records';
import type { LoginAttempt } from '../attempt/useLoginAttempt';
import type { LoginActionsProps } from './LoginActions';

/** What the log-in page of a browser and that of the phone app arrange. */
export interface LoginPageProps {
  header: ReactNode;
  fields: ReactNode;
  actions: LoginActionsProps;
  form: FormLegacyInstance;
  attempt: LoginAttempt;
  biometricType: BiometricType;
}
