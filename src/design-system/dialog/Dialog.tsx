import {
  isValidElement,
  type KeyboardEvent,
  type KeyboardEventHandler,
  type MouseEventHandler,
  type ReactNode,
  useId,
} from 'react';
import { CaretLeft } from '@/icons/CaretLeft';
import { Velmark } from '@/icons/Velmark';
import type { ButtonProps } from '../button/Button';
import { CurvedButton, type CurvedButtonProps } from '../button/CurvedButton';
import { reachWhileScrolling } from '../overlay/reachWhileScrolling';
import { useOverlayPanel } from '../overlay/useOverlayPanel';
import { joinClasses } from '../styles/joinClasses';
import { SafeHtml } from '../text/SafeHtml';
import styles from './Dialog.module.css';

interface DialogAction extends Omit<CurvedButtonProps, 'type' | 'buttonType' | 'variant' | 'children'> {
  label: ReactNode;
  /** The look: a variant of the curved button. */
  type?: string;
  /** The element's type; "button" unless a form is to be sent. */
  buttonType?: ButtonProps['type'];
}

export interface DialogProps {
  isOpen: boolean;
  /** Whether a click on the backdrop, or Escape, asks to close. */
  closeOnClickOverlay?: boolean;
  showBack?: boolean;
  icon?: ReactNode;
  isSmallIcon?: boolean;
  title?: ReactNode;
  content?: ReactNode;
  /** Small grey code under the text. */
  messageCodeText?: ReactNode;
  overlayClassName?: string;
  dialogClassName?: string;
  /** Whether to draw at the page's root instead of in place. */
  appendToRoot?: boolean;
  /** Scope classes of the container at the root. */
  prefixClassName?: string;
  /** Without it the title names the dialog. */
  dialogAriaLabel?: string;
  backAriaLabel?: string;
  actions?: DialogAction[];
  /** Drawn in the footer's wrapper. */
  customFooter?: ReactNode;
  /** Drawn unchanged, instead of `customFooter`. */
  customFullFooter?: ReactNode;
  /** Whether texts are HTML; they are sanitised. */
  parseTextAsHTML?: boolean;
  /** Escape asks to close even when a click on the backdrop does not. */
  enableKeyboardNavigation?: boolean;
  onKeyDown?: KeyboardEventHandler<HTMLElement>;
  onMessageClick?: MouseEventHandler<HTMLElement>;
  onClose?: () => void;
  onBack?: () => void;
}

/** The modal dialog of the whole application. The caller opens and closes it; it only reports what the user asks for. */
export function Dialog({
  isOpen,
  closeOnClickOverlay = false,
  showBack = false,
  icon,
  isSmallIcon = false,
  title,
  content,
  messageCodeText,
  overlayClassName,
  dialogClassName,
  appendToRoot = false,
  prefixClassName = '',
  dialogAriaLabel,
  backAriaLabel = 'Go back',
  actions = [],
  customFooter,
  customFullFooter,
  parseTextAsHTML = false,
  enableKeyboardNavigation = false,
  onKeyDown,
  onMessageClick,
  onClose,
  onBack,
}: DialogProps) {
  const { backdropRef, panelRef, isRendered, isShown, place } = useOverlayPanel({
    isOpen,
    appendToRoot,
    prefixClassName,
    onEscape: () => {
      if (closeOnClickOverlay || enableKeyboardNavigation) onClose?.();
    },
  });
  const messageId = useId();
  const titleId = useId();
  if (!isRendered) return null;

  const message = { isHtml: parseTextAsHTML, onClick: onMessageClick };
  return place(
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes with Escape
    <div
      ref={backdropRef}
      role="presentation"
      className={joinClasses(styles.dialogOverlay, isShown && styles.showOverlay, overlayClassName)}
      onClick={(event) => {
        event.stopPropagation();
        if (closeOnClickOverlay) onClose?.();
      }}
    >
      {showBack && (
        <button
          type="button"
          className={styles.backButtonWrapper}
          aria-label={backAriaLabel}
          onClick={() => onBack?.()}
        >
          <CaretLeft className={styles.backBtn} width={24} height={24} color="white" aria-hidden />
        </button>
      )}
      <div
        ref={panelRef}
        role="dialog"
        aria-modal="true"
        aria-label={dialogAriaLabel ?? 'Dialog'}
        aria-labelledby={title && !dialogAriaLabel ? titleId : undefined}
        aria-describedby={isValidElement(content) ? undefined : messageId}
        tabIndex={-1}
        className={joinClasses(styles.dialogWrapper, isShown && styles.show, dialogClassName)}
        onClick={(event) => event.stopPropagation()}
        onKeyDown={(event) => {
          onKeyDown?.(event);
          if (isPressKey(event)) event.stopPropagation();
        }}
      >
        {icon && (
          <div className={joinClasses(styles.dialogIcon, isSmallIcon && styles.smallIcon)}>{icon}</div>
        )}
        <div ref={reachWhileScrolling} id={messageId} className={styles.scrollArea}>
          <div id={titleId} className={styles.titleHolder}>
            <Message {...message} className={styles.dialogTitle} text={title} />
          </div>
          <Message {...message} className={styles.dialogContent} text={content} />
          <Message {...message} className={styles.messageCode} text={messageCodeText} />
        </div>
        {actions.length > 0 && (
          <div className={joinClasses(styles.dialogBtn, actions.length > 1 && styles.dialogBtnWithLine)}>
            {actions.map(({ label, type, buttonType = 'button', className, ...action }, index) => (
              <CurvedButton
                // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and an action is its place
                key={index}
                {...action}
                leftIcon={<Velmark aria-hidden />}
                iconColor={type === 'overlaySecondary' ? 'var(--zv-blue-overlay)' : 'var(--zv-grey-white)'}
                variant={type}
                type={buttonType}
                className={joinClasses(type === 'overlaySecondary' && styles.mediumButton, className)}
              >
                {label}
              </CurvedButton>
            ))}
          </div>
        )}
        {customFullFooter ?? (customFooter && <div className={styles.footerWrapper}>{customFooter}</div>)}
      </div>
    </div>,
  );
}

interface MessageProps {
  text: ReactNode;
  className: string | undefined;
  isHtml: boolean;
  onClick: MouseEventHandler<HTMLElement> | undefined;
}

/** Title, text or code: an element stands unchanged; a text can be pressed when somebody listens. */
function Message({ text, className, isHtml, onClick }: MessageProps) {
  if (text === undefined || text === null || text === '' || isValidElement(text)) return text;

  const press = onClick && {
    onClick,
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.target !== event.currentTarget || !isPressKey(event)) return;
      event.preventDefault();
      event.currentTarget.click();
    },
  };
  if (isHtml && typeof text === 'string') {
    return <SafeHtml className={className} {...press} html={text} />;
  }
  return (
    <div className={className} role={press && 'button'} {...press}>
      {text}
    </div>
  );
}

function isPressKey(event: KeyboardEvent): boolean {
  return event.key === 'Enter' || event.key === ' ';
}
