import { sanitizeHtml } from '@/design-system/text/sanitizeHtml';
import { useExternalLinkHandler } from '../frame/useExternalLinkHandler';

/** A text with markup. Its links open in a window of their own. */
export function HtmlText({ html, className }: { html: string; className?: string | undefined }) {
  const { handleLinkClick } = useExternalLinkHandler();
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: the links inside are pressed
    <span
      className={className}
      onClick={handleLinkClick}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: sanitised
      dangerouslySetInnerHTML={{ __html: sanitizeHtml(html, true) }}
    />
  );
}
