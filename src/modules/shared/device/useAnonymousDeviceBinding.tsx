import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useDeviceBindingSdk } from '@/services/bridge/useDeviceBindingSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useUpdateAuthToken } from '@/services/session/useUpdateAuthToken';
import { useUserContext } from '@/services/session/useUserContext';
import { isFields } from '@/services/unknownValues';
import { useGenericDialog } from '../dialogs/useGenericDialog';

/** Gives the device a token of its own, so that the calls of a log-in carry one. */
export function useAnonymousDeviceBinding() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules' });
  const { isConfigEnabled } = useConfig();
  const { getUserCommonContext } = useUserContext();
  const { getAnonymousToken } = useDeviceBindingSdk();
  const { updateAuthToken } = useUpdateAuthToken();
  const { showGenericDialog } = useGenericDialog();

  const showError = (error: unknown): void => {
    const { description, code } = isFields(error) ? error : {};
    const generalText = t('error.common.GENERAL_EXCEPTION') + (code ? ` (${code})` : '');
    showGenericDialog({
      icon: <CommonError width={240} height={240} />,
      content: description ? String(description) : generalText,
      actions: [
        { label: t('anonymousDeviceBinding.error-modal.action.ok'), type: 'lightPrimary', onClick: () => {} },
      ],
    });
  };

  return {
    /** Rejects with "Blocked" when there is no token, after telling the client: the log-in must stop. */
    getAnonymousDeviceToken: async (): Promise<void> => {
      const isWanted = isConfigEnabled(ModuleName.COMMON, 'enableAnonymousDeviceBinding');
      if (!isWanted || getUserCommonContext().accessToken) return;
      try {
        const { accessToken } = await getAnonymousToken();
        updateAuthToken({ accessToken, refreshToken: '' });
      } catch (error) {
        showError(error);
        throw new Error('Blocked');
      }
    },
  };
}
