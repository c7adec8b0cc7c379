import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

/** Holds the placeholders of a skeleton, and tells screen readers what they mean. */
export function Loading(attributes: Pick<ComponentProps<'div'>, 'className' | 'children'>) {
  const { t } = useTranslation();
  return <div {...attributes} role="status" aria-label={t('pages.common.loading')} />;
}
