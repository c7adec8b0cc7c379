import { useNavigate } from 'react-router';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import type { CredentialType } from './records';
import { useChangeCredentialStore } from './useChangeCredentialStore';
import { useExpiryNotice } from './useExpiryNotice';
import { waitForCompletion } from './waitForCompletion';

/** Opens the page on which the client changes a password or user name, wherever `ChangeCredential` is mounted. */
export function useChangeUsernamePassword() {
  const navigate = useNavigate();
  const { isConfigEnabled } = useConfig();
  const { askForChange } = useExpiryNotice();

  const openPage = (type: CredentialType) => {
    useChangeCredentialStore.getState().setShowChangeCredentialPage(true, type);
    return waitForCompletion(() => navigate('/logout?type=common'));
  };

  return {
    /** Without a value the client changes nothing and may go on. `force` opens the page also without an expiry notice. */
    handleChangePass: async (force = false) => {
      if (!isConfigEnabled(ModuleName.LOGIN, 'enableChangePassword')) return undefined;
      const sessionNumber = getSessionNumber();
      const opensPage = await askForChange(force);
      if (!isCurrentSession(sessionNumber)) return Promise.reject();
      return opensPage ? openPage('password') : undefined;
    },
    handleChangeUsername: () => openPage('username'),
  };
}
