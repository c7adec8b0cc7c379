import type { ComponentProps } from 'react';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { getResponsiveHtml } from './getResponsiveHtml';

/** Sanitised markup whose font sizes follow a narrow screen; nothing for an empty text. */
export function ResponsiveHtml({ html, ...others }: ComponentProps<typeof SafeHtml>) {
  return html ? <SafeHtml {...others} html={getResponsiveHtml(html)} /> : null;
}
