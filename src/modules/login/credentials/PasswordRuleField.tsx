import { useEffect, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FormItemRenderProps } from '@/design-system/schema-form/fieldContent';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { joinIds } from '@/design-system/text-input/joinIds';
import { CheckCircle } from '@/icons/CheckCircle';
import { Eye } from '@/icons/Eye';
import { EyeSlash } from '@/icons/EyeSlash';
import { WarningCircle } from '@/icons/WarningCircle';
import { PASSWORD_LIMITS } from '@/modules/shared/change-credential/passwordLimits';
import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import styles from './PasswordRuleField.module.css';
import { scrollToBottom } from './scrollToBottom';

/** By then the keyboard on the screen has taken its place. */
const KEYBOARD_DELAY_MS = 300;

/** How a rule stands, without a word: screen readers name the signs in the client's language. */
const SIGNS = { valid: '✓', invalid: '✗', default: undefined };

/** The field of a new password. Its rules turn green while the client types; what is missing turns red when he leaves. */
export function PasswordRuleField({
  field,
  fieldState,
  injectedProps: { value, errMessage: _errMessage, ...injectedProps },
}: FormItemRenderProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const password = String(value ?? '');
  const [isVisible, setVisible] = useState(false);
  const [showsInvalid, setShowsInvalid] = useState(false);
  const { listRef, bringIntoView } = useRulesInView();
  const listId = useId();
  const ToggleIcon = isVisible ? EyeSlash : Eye;

  const getState = (isSatisfied: boolean) => {
    if (password && isSatisfied) return 'valid';
    return password && showsInvalid ? 'invalid' : 'default';
  };

  return (
    <>
      <BasicInput
        {...injectedProps}
        ref={field.ref}
        name={field.name}
        value={password}
        status={fieldState.invalid ? 'error' : 'none'}
        aria-describedby={joinIds(injectedProps['aria-describedby'], listId)}
        type={isVisible ? 'text' : 'password'}
        maxLength={PASSWORD_LIMITS.max}
        autoComplete="new-password"
        autoCapitalize="none"
        spellCheck={false}
        data-testid="input-pad"
        onFocus={() => {
          setShowsInvalid(false);
          bringIntoView();
        }}
        onBlur={(event) => {
          injectedProps.onBlur(event);
          setShowsInvalid(password !== '');
        }}
        suffix={
          <button
            type="button"
            className={styles.toggle}
            data-testid="visible-icon-button"
            aria-label={t(`login.${isVisible ? 'hide' : 'show'}-password`)}
            disabled={!password}
            // The field keeps the focus, and with it the keyboard on the screen.
            onMouseDown={(event) => event.preventDefault()}
            onClick={() => setVisible(!isVisible)}
          >
            <ToggleIcon width={24} height={24} color={password ? '#1A1A1A' : '#9E9E9E'} aria-hidden />
          </button>
        }
      />
      <ul ref={listRef} id={listId} className={styles.rules}>
        {getPasswordRuleResults(password).map(({ rule, isSatisfied }) => {
          const state = getState(isSatisfied);
          const Icon = state === 'valid' ? CheckCircle : WarningCircle;
          const sign = SIGNS[state];
          return (
            <li key={rule} className={styles[state]} data-state={state}>
              <Icon
                className={styles.icon}
                role={sign && 'img'}
                aria-label={sign}
                aria-hidden={sign === undefined}
              />
              <span className={styles.text}>{t(`create-password.validation.${rule}`)}</span>
            </li>
          );
        })}
      </ul>
    </>
  );
}

/** In a browser the keyboard on the screen would cover the rules. */
function useRulesInView() {
  const isNative = useIsNativeApp();
  const listRef = useRef<HTMLUListElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const bringIntoView = (): void => {
    if (isNative) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scrollToBottom(listRef.current), KEYBOARD_DELAY_MS);
  };
  return { listRef, bringIntoView };
}
