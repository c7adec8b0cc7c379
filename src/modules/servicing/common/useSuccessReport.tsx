import { useTranslation } from 'react-i18next';
import { useAcceptanceReport } from '@/modules/shared/dialogs/useAcceptanceReport';
import type { IsWanted } from '@/services/session/latestRequest';
import { compactDialog } from './dialogPlacement';
import type { SuccessResultType } from './SuccessResultType';

interface LateReport {
  /** The CIF that the text names. */
  cifId?: string;
  /** Runs when the client has read it. */
  onRead?: () => void;
}

/** Tells the client that a setting was changed, also when he has left its page: then with the words of the success page. */
export function useSuccessReport(type: SuccessResultType) {
  const { t } = useTranslation(undefined, { keyPrefix: `pages.${type}.result.success` });
  const { reportAcceptance } = useAcceptanceReport();

  return (isWanted: IsWanted, openPage: () => void, { cifId = '', onRead }: LateReport = {}): void =>
    reportAcceptance(isWanted, openPage, {
      ...compactDialog,
      title: t('title', { cifId }),
      content: t('body'),
      button: t('button'),
      onRead,
    });
}
