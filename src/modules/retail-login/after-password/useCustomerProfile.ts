/*
 * Posts for the client's profile after log-in and spreads its fields over the REST, legacy and
 * user contexts and the session storage. If the profile names a type of password change, that
 * change runs last, when the contexts are already filled.
 */
import { CUSTOMER_ANALYTICS_ID } from '@/analytics/AnalyticsConstants';
import { useChangeUsernamePassword } from '@/modules/shared/change-credential/useChangeUsernamePassword';
import { safeSessionStorage } from '@/services/browserStorage';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useRestContext } from '@/services/session/useRestContext';
import { useUserContext } from '@/services/session/useUserContext';
import { type CustomerProfile, LOGIN_API_PATHS } from '../api';
import { useLoginPost } from '../log-in/useLoginPost';
import { useLoginSettings } from '../useLoginSettings';

/** Adds what the log-in's answer did not say of the client. */
export function useCustomerProfile() {
  const { isOn } = useLoginSettings();
  const post = useLoginPost<CustomerProfile>(LOGIN_API_PATHS.CUSTOMER_PROFILE);
  const { updateRestContext } = useRestContext();
  const { updateLegacyContext } = useLegacyContext();
  const { updateUserCommonContext, updateUserAdditionalContext } = useUserContext();
  const { handleChangePass } = useChangeUsernamePassword();

  const keep = (profile: CustomerProfile): void => {
    const { icmProfileId, communicationType, nickName, lastLoginDate } = profile;
    updateRestContext({ icmId: icmProfileId });
    updateLegacyContext(profile);
    // A field that the profile lacks is left out altogether, not passed on as undefined.
    updateUserCommonContext({
      ...(communicationType !== undefined && { communicationType }),
      ...(nickName !== undefined && { customerNickName: nickName }),
      ...(lastLoginDate !== undefined && { lastLoginDate }),
    });
    updateUserAdditionalContext(profile);
    // Without an id the stored value stays as it was, and the text "undefined" is not written.
    if (icmProfileId !== undefined) safeSessionStorage.setItem(CUSTOMER_ANALYTICS_ID, icmProfileId);
  };

  /** The log-in goes on without a profile, but not past a change of password that the profile demands. */
  const fetchCustomerProfile = async (): Promise<void> => {
    if (!isOn('enableCustomerProfile')) return;
    // A failed request becomes undefined here and ends at the next line, just like an answer
    // without data.
    const profile = (await post({}).catch(() => undefined))?.data.data;
    if (!profile) return;
    keep(profile);
    // Nothing catches a rejection here, so it reaches the caller and stops the log-in.
    if (profile.typeOfChangePWD) await handleChangePass();
  };

  return { fetchCustomerProfile };
}
