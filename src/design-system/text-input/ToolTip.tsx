import { isValidElement, type MouseEventHandler, type ReactNode, useId } from 'react';
import { clickWithKey } from '../keyboard/clickWithKey';
import { joinClasses } from '../styles/joinClasses';
import { SafeHtml } from '../text/SafeHtml';
import styles from './ToolTip.module.css';

export interface ToolTipProps {
  content?: ReactNode;
  /** The colours; "error" is also announced at once. */
  variant?: 'warning' | 'info' | 'error';
  id?: string;
  /** Whether a text `content` is HTML. It is sanitised. */
  parseTextAsHTML?: boolean;
  onMessageClick?: MouseEventHandler<HTMLElement>;
  'aria-label'?: string;
  /** Whether screen readers hear it at once. */
  assertive?: boolean;
  visible?: boolean;
}

/** The speech-bubble note under fields. */
export function ToolTip({
  content,
  variant = 'warning',
  id,
  parseTextAsHTML = false,
  onMessageClick,
  'aria-label': ariaLabel,
  assertive = false,
  visible = true,
}: ToolTipProps) {
  const instanceId = useId();
  if (!visible) return null;

  const press = onMessageClick && {
    role: 'button',
    tabIndex: 0,
    onClick: onMessageClick,
    onKeyDown: clickWithKey,
  };
  return (
    <div
      id={id ?? `tooltip-${instanceId}`}
      role="tooltip"
      aria-live={assertive || variant === 'error' ? 'assertive' : 'polite'}
      aria-label={ariaLabel}
      aria-atomic="true"
      className={joinClasses(styles.toolTipWrapper, styles[variant])}
    >
      {isValidElement(content) ? (
        content
      ) : typeof content === 'string' && parseTextAsHTML ? (
        <SafeHtml {...press} html={content} />
      ) : (
        <div {...press}>{content}</div>
      )}
    </div>
  );
}
