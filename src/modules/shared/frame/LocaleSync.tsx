import { memo, useCallback, useLayoutEffect } from 'react';
import { useAnalytics } from '@/analytics/AnalyticsContext';
import type { Locale } from '@/services/environment/environment';
import { useLocale } from '@/services/environment/useLocale';
import { useRestContext } from '@/services/session/useRestContext';

/**
 * Tells the page, the analytics library and the back end which language the client reads: when it mounts, before the
 * screens beside it send anything, and at every change. Translations follow the locale by themselves.
 */
export const LocaleSync = memo(function LocaleSync() {
  const { getLocale, useSubscribeLocale } = useLocale();
  const { setLanguage } = useAnalytics();
  const { updateRestContext } = useRestContext();

  const tell = useCallback(
    (locale: Locale) => {
      document.documentElement.lang = locale;
      setLanguage?.(locale);
      updateRestContext({ locale });
    },
    [setLanguage, updateRestContext],
  );

  useLayoutEffect(() => tell(getLocale()), [tell, getLocale]);
  useSubscribeLocale(tell);
  return null;
});
