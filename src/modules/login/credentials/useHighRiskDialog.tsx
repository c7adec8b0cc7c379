/*
 * Builds one dialog from the texts that stand below error.common for a single error code.
 */
import { useTranslation } from 'react-i18next';
import { IllustrationError } from '@/icons/IllustrationError';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';

/**
 * Serves as the key of the content and, with _TITLE added, of the title, so renaming it means
 * renaming both texts in every language.
 */
const HIGH_RISK = 'ERR_SEC_INVALID_USER_CONTEXT';

/** Tells a client that his device is judged unsafe. He stays where he is. */
export function useHighRiskDialog() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showGenericDialog } = useGenericDialog();
  return {
    showHighRisk: () =>
      showGenericDialog({
        icon: <IllustrationError width={240} height={240} />,
        title: t(`${HIGH_RISK}_TITLE`),
        content: t(HIGH_RISK),
        parseTextAsHTML: true,
        actions: [{ label: t('error-modal.action.ok'), type: 'lightPrimary', onClick: () => {} }],
      }),
  };
}
