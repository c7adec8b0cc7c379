/*
 * Collects the passcode digit by digit and starts the attempt itself, as there is no submit
 * button. The digits live in local state while they are typed; only a complete passcode is written
 * to the shared form, from which the attempt takes it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActionButton } from '@/design-system/button/ActionButton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { LoginType } from '../log-in/records';
import type { LoginFormProps } from '../parts/LoginLayerProps';
import {
  KEYPAD_CONFIG,
  KEYPAD_ICON_COLOR,
  type KeypadItem,
  KeypadItemType,
  PIN_ITEMS,
  PIN_LENGTH,
} from './keypad';
import styles from './PasscodeLoginForm.module.css';

/** Six dots and a keypad. The sixth digit logs in. */
export function PasscodeLoginForm({ formInstance, doLogin }: LoginFormProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const [pin, setPin] = useState('');

  // With '12345' entered, a press on 6 gives '123456': the dots are cleared, the form is filled
  // and the attempt starts. With '123' entered, a press on 4 only stores '1234'.
  const enter = (digits: string) => {
    // A full passcode is never kept here, so a client whose attempt fails starts again with empty
    // dots.
    setPin(digits.length < PIN_LENGTH ? digits : '');
    if (digits.length < PIN_LENGTH) return;
    // Both fields must be set before doLogin runs. The username is overwritten so that none from
    // another way of logging in stays in the form.
    formInstance.setValue('password', digits);
    formInstance.setValue('username', '');
    void doLogin(LoginType.PASSCODE);
  };

  // The biometric key leaves the typed digits alone. Backspace on an empty passcode gives an empty
  // one again.
  const press = ({ type, value }: KeypadItem) => {
    if (type === KeypadItemType.BIOMETRIC) void doLogin(LoginType.BIOMETRIC);
    else enter(type === KeypadItemType.BACKSPACE ? pin.slice(0, -1) : pin + value);
  };

  return (
    <div className={styles.container}>
      <h2 className={styles.title}>{t('login.passcode')}</h2>
      <div className={styles.pinContainer} role="status">
        <span className="sr-only">{`${pin.length} / ${PIN_LENGTH}`}</span>
        {PIN_ITEMS.map((id, place) => (
          <span key={id} className={joinClasses(styles.pin, place < pin.length && styles.pinFilled)} />
        ))}
      </div>
      <div className={styles.keypadContainer}>
        {KEYPAD_CONFIG.map((item) => (
          <ActionButton
            key={item.key}
            type="button"
            name={item.value}
            aria-label={item.key}
            // What a client types here is his secret: no key has a name of its own in analytics.
            data-analytics-id="button_keypad"
            icon={<item.icon color={KEYPAD_ICON_COLOR} aria-hidden />}
            actionBgColor={item.actionBgColor}
            onClick={() => press(item)}
          />
        ))}
      </div>
    </div>
  );
}
