import {
  type ChangeEvent,
  type ClipboardEvent,
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  type ReactNode,
  type SyntheticEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { Eye } from '@/icons/Eye';
import { EyeSlash } from '@/icons/EyeSlash';
import { Velmark } from '@/icons/Velmark';
import { useKeyboardNavigation } from '../keyboard/useKeyboardNavigation';
import type { MaskGlyph } from '../pin-input/MaskIcon';
import { joinClasses } from '../styles/joinClasses';
import { BasicInput, type BasicInputProps } from '../text-input/BasicInput';
import { enterText } from '../text-input/enterText';
import { useFieldText } from '../text-input/useFieldText';
import styles from './PasswordInput.module.css';

export interface PasswordInputProps
  extends Omit<BasicInputProps, 'type' | 'suffix' | 'onPaste' | 'onSelect'> {
  /** Pasting is refused unless true. */
  allowPaste?: boolean;
  /** Whether the client can have the password shown. */
  visibilityToggle?: boolean;
  /** Leaves the toggle in its place, but dead. */
  isToggleDisabled?: boolean;
  /** What stands for a hidden character. */
  type?: MaskGlyph;
  visibilityToggleAriaLabel?: { show: string; hide: string };
  /** The toggle's icon while the password is shown, and while it is hidden. */
  visibleIcon?: ReactNode;
  invisibleIcon?: ReactNode;
  /** Whether Enter and the space bar switch the visibility while the field has the focus. */
  enableKeyboardNavigation?: boolean;
  /** "true" has the phone's secure keyboard type into the field. */
  'data-security-keyboard'?: boolean | 'true' | 'false';
}

const TOGGLE_LABELS = { show: 'Show password', hide: 'Hide password' };
const TOGGLE_KEYS = ['Enter', ' '];

/**
 * The password field. While the password is hidden the browser treats it as one: it can't be copied, read aloud or
 * remembered as a text. Our own glyphs lie over the browser's dots, which are transparent. The caret always stands at
 * the end, where the glyphs show it, and only the whole text can be selected.
 */
export function PasswordInput({
  value = '',
  onChange,
  onKeyDown,
  onFocus,
  disabled = false,
  allowPaste = false,
  visibilityToggle = true,
  isToggleDisabled = false,
  type = 'Velmark',
  visibilityToggleAriaLabel = TOGGLE_LABELS,
  visibleIcon = <Eye width={24} height={24} aria-hidden />,
  invisibleIcon = <EyeSlash width={24} height={24} aria-hidden />,
  enableKeyboardNavigation = false,
  className,
  ...others
}: PasswordInputProps) {
  const [text, setText] = useFieldText(value);
  const [isShown, setIsShown] = useState(false);
  const [overflows, setOverflows] = useState(false);
  const container = useRef<HTMLDivElement>(null);
  const mask = useRef<HTMLDivElement>(null);
  const isOwnFocus = useRef(false);
  const canToggle = visibilityToggle && !isToggleDisabled && !disabled;
  const isReadable = isShown && visibilityToggle;

  const change = (event: ChangeEvent<HTMLInputElement>) => {
    setText(event.target.value);
    onChange?.(event);
  };

  const toggle = () => {
    if (!canToggle) return;
    // Changing the type moves the caret, so the field gets the focus afterwards.
    flushSync(() => setIsShown((shown) => !shown));
    const input = container.current?.querySelector('input');
    if (!input) return;
    isOwnFocus.current = true;
    input.focus();
    isOwnFocus.current = false;
    moveCaretToEnd(input);
  };

  const navigation = useKeyboardNavigation({
    items: [{ id: `password-input-${useId()}`, disabled }],
    currentIndex: 0,
    direction: 'horizontal',
    enabledKeys: canToggle ? TOGGLE_KEYS : [],
    enableKeyboardNavigation,
    originalOnKeyDown: onKeyDown,
    onActivate: toggle,
  });

  const handleKeyDown = (event: KeyboardEvent<HTMLInputElement>) => {
    navigation.handleKeyDown(event);
    if (event.defaultPrevented) return;

    const input = event.currentTarget;
    if (event.key === 'ArrowLeft' || event.key === 'ArrowRight') {
      event.preventDefault();
      moveCaretToEnd(input);
    } else if ((event.key === 'Backspace' || event.key === 'Delete') && isSecurelyTyped(input)) {
      event.preventDefault();
      const rest = event.key === 'Backspace' ? input.value.slice(0, -1) : input.value.slice(1);
      enterText(input, isWhollySelected(input) ? '' : rest);
    }
  };

  const paste = (event: ClipboardEvent<HTMLInputElement>) => {
    event.preventDefault();
    if (!allowPaste || disabled) return;
    const input = event.currentTarget;
    const kept = isWhollySelected(input) ? '' : input.value;
    enterText(input, kept + event.clipboardData.getData('text/plain'));
  };

  const select = ({ currentTarget: input }: SyntheticEvent<HTMLInputElement>) => {
    if (!isWhollySelected(input)) moveCaretToEnd(input);
  };

  /** The secure keyboard starts with an empty password each time; so does the field. */
  const enter = (event: FocusEvent<HTMLInputElement>) => {
    if (!isOwnFocus.current && isSecurelyTyped(event.currentTarget)) enterText(event.currentTarget, '');
    onFocus?.(event);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the glyphs are as many as the text has characters
  useLayoutEffect(() => {
    const row = mask.current;
    // An empty one is not measured: that would have the browser lay the whole page out.
    if (row) setOverflows(text !== '' && row.scrollWidth > row.clientWidth);
  }, [text, isReadable]);

  return (
    <div ref={container} className={styles.container} data-disabled={disabled}>
      <BasicInput
        aria-label={others.id ? undefined : 'password'}
        data-testid="input-password"
        autoComplete="off"
        autoCorrect="off"
        autoCapitalize="none"
        spellCheck={false}
        {...others}
        type={isReadable ? 'text' : 'password'}
        value={text}
        disabled={disabled}
        className={joinClasses(
          styles.passwordInput,
          isReadable ? styles.passwordInputShow : styles.passwordInputHidden,
          className,
        )}
        onChange={change}
        onKeyDown={handleKeyDown}
        onPaste={paste}
        onFocus={enter}
        onSelect={select}
        suffix={
          visibilityToggle && (
            <button
              type="button"
              className={styles.visibilityToggle}
              aria-label={isShown ? visibilityToggleAriaLabel.hide : visibilityToggleAriaLabel.show}
              disabled={!canToggle}
              onMouseDown={keepFocus}
              onClick={toggle}
            >
              {isShown ? visibleIcon : invisibleIcon}
            </button>
          )
        }
      />
      {!isReadable && (
        <div
          ref={mask}
          className={joinClasses(
            styles.passwordMask,
            !visibilityToggle && styles.passwordMaskNoEye,
            overflows && styles.passwordMaskOverflow,
          )}
          aria-hidden="true"
        >
          {Array.from(text, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: all glyphs are alike
            <span key={index} className={styles.passwordMaskIcon}>
              {type === 'CircleSolid' ? (
                <span className={styles.circleSolid} />
              ) : (
                <Velmark width={11} height={15} />
              )}
            </span>
          ))}
        </div>
      )}
    </div>
  );
}

function isSecurelyTyped(input: HTMLInputElement): boolean {
  return input.dataset.securityKeyboard === 'true' && input.value !== '';
}

/** Whoever selects the whole password types it anew. */
function isWhollySelected({ value, selectionStart, selectionEnd }: HTMLInputElement): boolean {
  return selectionStart === 0 && selectionEnd === value.length;
}

function moveCaretToEnd(input: HTMLInputElement): void {
  const end = input.value.length;
  if (input.selectionStart !== end || input.selectionEnd !== end) input.setSelectionRange(end, end);
}

/** A press on the eye would otherwise end the entry for a moment: the form would judge it, the keyboard would close. */
function keepFocus(event: MouseEvent): void {
  event.preventDefault();
}
