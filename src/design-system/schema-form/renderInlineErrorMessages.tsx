/*
 * Draws the messages of a form item as lines with an icon, inside one alert box whose id lets an
 * input name it as its description.
 */
import type { ReactNode } from 'react';
import { WarningCircle } from '@/icons/WarningCircle';

/** The error lines under a form item. */
export function renderInlineErrorMessages(messages: string[], errorId: string, align = 'left'): ReactNode {
  // Empty messages go first, so that an empty text beside "Too short" gives one line, and the
  // spacing below counts the lines really shown.
  const lines = messages.filter(Boolean);
  // Without a line there is no box either, so errorId then names nothing in the page.
  if (lines.length === 0) return null;
  return (
    <div
      id={errorId}
      role="alert"
      aria-live="polite"
      style={{
        marginTop: '5px',
        fontSize: '14px',
        lineHeight: 1.2,
        color: 'var(--nalvo-form-error-red-70-base)',
      }}
    >
      {lines.map((message, index) => (
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: two checks may say the same
          key={`${index} ${message}`}
          style={{
            display: 'flex',
            alignItems: 'flex-start',
            justifyContent: align === 'left' ? 'flex-start' : 'flex-end',
            marginBottom: index < lines.length - 1 ? '5px' : undefined,
          }}
        >
          <span
            aria-hidden="true"
            style={{ flexShrink: 0, width: '16px', height: '16px', marginRight: '5px' }}
          >
            <WarningCircle />
          </span>
          <span>{message}</span>
        </div>
      ))}
    </div>
  );
}
