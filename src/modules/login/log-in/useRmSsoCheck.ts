import { useEnvContext } from '@/services/environment/useEnvContext';
import { RestHttpClient } from '@/services/http/RestHttpClient';
import { ServiceError } from '@/services/http/records';
import { useService } from '@/services/http/ServiceContext';
import { describeFailure } from '@/services/logging/describeFailure';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { getRmSsoEndpoint } from '../platform/rmSsoEndpoints';
import { createRmSignOnAddress } from './rmSignOnAddress';
import { useDxaLoginErrors } from './useDxaLoginErrors';

const isSuccess = (status: number) => status >= 200 && status <= 299;

/** The sign-on of relationship managers in a browser. */
export function useRmSsoCheck() {
  const { getEnv } = useEnvContext();
  const { expBaseUrl } = useService();
  const { showRmSsoLoginError } = useDxaLoginErrors();
  const isOpen = useIsOpen();

  /** The directory's page, which leads back here, takes the place of this one: on Back this one would open it again. */
  const redirectToRmSignOn = (): void => {
    // biome-ignore lint/plugin/noUncheckedAddress: the address comes from the settings
    window.location.replace(createRmSignOnAddress(getRmSsoEndpoint(getEnv()), window.location.pathname));
  };

  const fetchStatus = async (): Promise<number> => {
    try {
      const { status } = await RestHttpClient.getInstance(expBaseUrl).request(
        'GET',
        getRmSsoEndpoint(getEnv()).callLocalUrl,
        undefined,
        { headers: { 'X-Requested-With': 'XMLHttpRequest' }, validateStatus: () => true },
      );
      return status;
    } catch (error) {
      console.error('[RM SSO Precheck] Failed to call local SSO endpoint', describeFailure(error));
      return 401;
    }
  };

  /**
   * True when the browser already holds a sign-on, false when it is on its way to get one. Rejects when the check is
   * refused; the dialog that says so is then there.
   */
  const ensureRmSsoAuthenticated = async (): Promise<boolean> => {
    const status = await fetchStatus();
    // Whoever has left the managers' page is not taken to the directory.
    if (!isOpen()) throw new StaleSessionError();
    if (isSuccess(status)) return true;
    if (status !== 401) {
      showRmSsoLoginError();
      throw new ServiceError('RM_SSO_CHECK_REFUSED');
    }
    redirectToRmSignOn();
    return false;
  };

  return { ensureRmSsoAuthenticated, redirectToRmSignOn };
}
