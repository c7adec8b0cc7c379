/*
 * Checks which advice the error dialog gives for a refused biometric registration. Each row
 * installs a host, or none, passes a code and looks for the text on the screen.
 */
import { renderInLogin } from '@kit/renderInLogin';
import { act, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { installHost } from '@/platform/installHost';
import { useDxaBiometricRegistrationErrorDialog } from './useDxaBiometricRegistrationErrorDialog';

const TOO_MANY = 'ERR_SEC_MAX_DEVICE_COUNT_TOUCH_ID';

// installHost works through globals on window. They are removed after each test, so that a row
// without a host does not inherit the previous one.
afterEach(() => {
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

it.each([
  [TOO_MANY, undefined, /disable Face ID/],
  [TOO_MANY, 'ios', /disable Face ID/],
  [TOO_MANY, 'android', /disable Fingerprint/],
  ['ERR_SEC_PASSWORD_CHANGE_DETECTED_FACE_ID', 'ios', /re-enrol/],
  ['ERR_SEC_SESSION_TIMEOUT', 'ios', /Client Service Manager/],
  [undefined, 'android', /Client Service Manager/],
] as const)('the refusal %s on %s is told as %s', (code, host, text) => {
  if (host) installHost(host);
  const page = renderInLogin(useDxaBiometricRegistrationErrorDialog);
  act(() => page.current.app.showBiometricRegistrationApiError(code));
  expect(screen.getByText(text)).toBeTruthy();
});
