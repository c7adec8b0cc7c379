import type { LoginFormInstance } from '../form/useFormInstance';
import type { LoginType } from '../log-in/records';

/** Runs one attempt; it never rejects. */
type DoLogin = (type: LoginType) => Promise<void>;

/** What the phone's log-in page hands to the keypad and to the form. */
export interface LoginLayerProps {
  loginForm: LoginFormInstance;
  doLogin: DoLogin;
  doResetFields: () => void;
}

export interface LoginFormProps {
  formInstance: LoginFormInstance;
  doLogin: DoLogin;
}
