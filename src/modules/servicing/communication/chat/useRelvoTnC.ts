import { useTranslation } from 'react-i18next';
import {
  CustomerPreferenceOperation,
  useCustomerPreference,
} from '@/modules/shared/communication/useCustomerPreference';
import { useRelvoAndC2ChatContext } from '@/modules/shared/communication/useRelvoAndC2ChatContext';
import { useSystemPreference } from '@/modules/shared/system-preferences/useSystemPreference';
import { TncAction, TncDocumentType } from '@/services/bridge/records';
import { useSecurityStorageSdk } from '@/services/bridge/useSecurityStorageSdk';
import { useTncSdk } from '@/services/bridge/useTncSdk';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';

const PREFERENCE_ID = 'RELVO:TNC';

/** The version of the chat's terms that the bank knows the client to have accepted. */
function useRelvoTnCServerVersion() {
  const { queryCustomerPreferences } = useCustomerPreference();
  return {
    /** Empty for none; a failure reaches the caller. */
    getRelvoTnCVersionFromServer: async (): Promise<string> => {
      const operation = CustomerPreferenceOperation.FETCH;
      return (await queryCustomerPreferences({ id: PREFERENCE_ID, operation }))[0]?.value ?? '';
    },
    setRelvoTnCVersionToServer: async (value: string): Promise<void> => {
      try {
        await queryCustomerPreferences({
          id: PREFERENCE_ID,
          value,
          operation: CustomerPreferenceOperation.CREATE,
        });
      } catch (error) {
        console.error('[REST API Error]: The accepted chat terms were not saved:', describeFailure(error));
      }
    },
  };
}

/** The same on this phone. A client without an id has no place there: he would share it with every other one. */
function useRelvoTnCStorage() {
  const storage = useSecurityStorageSdk();
  const { getCustomerEbid } = useRelvoAndC2ChatContext();

  const withKey = async <Result>(work: (key: string) => Promise<Result>): Promise<Result | undefined> => {
    try {
      return getCustomerEbid() ? await work(`RELVO-${getCustomerEbid()}`) : undefined;
    } catch (error) {
      console.error('[SDK Error] SecurityStorage SDK Error', describeFailure(error));
      return undefined;
    }
  };

  return {
    getRelvoTnCVersionFromStorage: async (): Promise<string> =>
      (await withKey((key) => storage.get(key))) ?? '',
    setRelvoTnCVersionToStorage: (version: string) => withKey((key) => storage.set(key, version)),
  };
}

export function useRelvoTnC() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.relvo.tnc' });
  const tnc = useTncSdk();
  const { getTncInfoWithFeature } = useSystemPreference();
  const { getRelvoTnCVersionFromServer, setRelvoTnCVersionToServer } = useRelvoTnCServerVersion();
  const { getRelvoTnCVersionFromStorage, setRelvoTnCVersionToStorage } = useRelvoTnCStorage();

  /** Asks the client where needed. False when he declines; fails when it can't be settled, and when his session ends. */
  const isUserAgreedTnC = async (): Promise<boolean> => {
    const { url = '', version = '' } =
      getTncInfoWithFeature('relvo')?.[useLocaleStore.getState().getLocale()] ?? {};
    // Where no version is in force, any that was accepted holds.
    const holds = (accepted: string) => accepted !== '' && (accepted === version || version === '');

    if (holds(await untilSessionEnds(getRelvoTnCVersionFromStorage()))) return true;
    if (holds(await untilSessionEnds(getRelvoTnCVersionFromServer()))) {
      if (version) await untilSessionEnds(setRelvoTnCVersionToStorage(version));
      return true;
    }
    if (!version || !url) throw new Error('The chat has no terms in this language');

    const configs = [{ url, urlType: TncDocumentType.PDF }];
    const answer = await untilSessionEnds(tnc.open({ configs, title: t('title'), agreeText: t('agree') }));
    if (answer !== TncAction.AGREE) return false;
    await untilSessionEnds(setRelvoTnCVersionToStorage(version));
    await untilSessionEnds(setRelvoTnCVersionToServer(version));
    return true;
  };

  return { isUserAgreedTnC };
}
