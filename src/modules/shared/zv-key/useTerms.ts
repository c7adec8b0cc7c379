import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { useExternalLinkHandler } from '../frame/useExternalLinkHandler';
import type { ZvKeyRun } from './records';

/** The terms, which the client agrees to by the button below them. */
export function useTerms({ setIsLoading }: ZvKeyRun) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.zv-key.wifi-reminder' });
  const { getPath } = useApiPath();
  const { showGenericDialog } = useGenericDialog();
  const { handleLinkClick } = useExternalLinkHandler();
  const [isAgreed, setIsAgreed] = useState(false);
  const { mutateAsync: fetchTerms } = useRestPost<{ content: string }>({
    endpoint: getPath(BASE_PATH.COMMON_PREFERENCE, SHARED_API_PATHS.TERM_FETCH),
  });

  const openTerms = async (): Promise<void> => {
    setIsLoading(true);
    try {
      const { content } = (await fetchTerms()).data.data;
      showGenericDialog({
        content,
        parseTextAsHTML: true,
        onMessageClick: handleLinkClick,
        actions: [
          { label: t('termsAndConditions.done'), type: 'lightPrimary', onClick: () => setIsAgreed(true) },
        ],
      });
    } catch (error) {
      console.error('The terms did not come:', describeFailure(error));
    } finally {
      setIsLoading(false);
    }
  };

  return { isAgreed, openTerms, withdraw: () => setIsAgreed(false) };
}
