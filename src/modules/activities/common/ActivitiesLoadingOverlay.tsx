import { useTranslation } from 'react-i18next';
import { DotLoading } from '@/design-system/animation/DotLoading';

/** The loading dots in the middle of the view. They keep taps from the page, unless the class says otherwise. */
export function ActivitiesLoadingOverlay({ className }: { className?: string }) {
  const { t } = useTranslation();
  return (
    <div role="status" className={className}>
      <span className="sr-only">{t('common.loading')}</span>
      <DotLoading />
    </div>
  );
}
