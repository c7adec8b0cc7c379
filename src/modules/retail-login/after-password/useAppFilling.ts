/*
 * Walks through the documents of a stage in order and puts before the client each one whose
 * current version is not yet recorded as accepted. The kept record is consulted at both stages,
 * the customer preferences only after log-in, and a match in either one is enough. Each acceptance
 * is written back to the places that were read, so the next run passes over that version. The
 * first refusal ends the walk with a rejection.
 */
import { useTranslation } from 'react-i18next';
import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import {
  CustomerPreferenceOperation,
  useCustomerPreference,
} from '@/modules/shared/communication/useCustomerPreference';
import { useSystemPreference } from '@/modules/shared/system-preferences/useSystemPreference';
import { TncAction, TncDocumentType } from '@/services/bridge/records';
import { useTncSdk } from '@/services/bridge/useTncSdk';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useLocale } from '@/services/environment/useLocale';
import { describeFailure } from '@/services/logging/describeFailure';
import { useUserContext } from '@/services/session/useUserContext';
import { blocked } from '../log-in/records';
import { useLoginSettings } from '../useLoginSettings';
import {
  type AcceptedVersions,
  getTermsKey,
  keepAcceptedVersion,
  readAcceptedVersions,
  type TermsStage,
} from './acceptedTerms';

/** The documents of each stage, in the order in which they are shown. */
const appFillingTNCConfig: Record<TermsStage, readonly string[]> = {
  preLogin: ['MPP'],
  login: ['MPP', 'MTNC', 'SENSITIVE', 'TPD', 'CBT', 'CFCA'],
};

/** Has the client accept each document that is new to him, where the market asks for that. */
export function useAppFilling() {
  const { t } = useTranslation(undefined, { keyPrefix: 'app-filling' });
  const { isOn } = useLoginSettings();
  const { getLocale } = useLocale();
  const { OSType } = useDeviceInfo();
  const { getUserCommonContext } = useUserContext();
  const { getTncInfoWithFeature } = useSystemPreference();
  const { queryCustomerPreferences } = useCustomerPreference();
  const viewer = useTncSdk();

  // Turns the list of id and value pairs into a record by document. On failure it is empty, so the
  // caller goes by the kept record alone: a document may be shown again, but none is skipped
  // because of the error.
  const fetchAcceptedVersions = async (): Promise<AcceptedVersions> => {
    try {
      const accepted = await queryCustomerPreferences({
        id: '',
        value: '',
        operation: CustomerPreferenceOperation.FETCH,
      });
      return Object.fromEntries(accepted.map(({ id, value }) => [id, value]));
    } catch (error) {
      console.error('Error in getTncVersionFromServer:', describeFailure(error));
      return {};
    }
  };

  // Not awaited, so the log-in does not wait for the write. A failure is only logged, and the kept
  // record still holds the acceptance.
  const sendAcceptedVersion = (id: string, value: string): void => {
    queryCustomerPreferences({
      id,
      value,
      operation: CustomerPreferenceOperation.CREATE,
      channel: OSType,
    }).catch((error) => console.error('Error in setTnCVersionToServer:', describeFailure(error)));
  };

  const isAccepted = async (feature: string, url: string, title: string): Promise<boolean> => {
    // The test looks anywhere in the address, so "terms.pdf?v=2" counts as a PDF too.
    const urlType = url.includes('.pdf') ? TncDocumentType.PDF : TncDocumentType.URL;
    const rejectConfirmContent = t(`rejectConfirmContent.${feature}`);
    try {
      const answer = await viewer.open({
        configs: [{ url, title, urlType, showRejectConfirm: true, rejectConfirmContent }],
        title: t('title'),
        agreeText: t('accept'),
        rejectText: t('reject'),
      });
      return answer !== TncAction.CLOSE;
    } catch (error) {
      console.error('[SDK Error] Tnc SDK Error', describeFailure(error));
      // A viewer that fails counts as a refusal, so a document that could not be shown is not
      // recorded as accepted.
      return false;
    }
  };

  /** Rejects at the first document that he does not accept, or that cannot be shown. */
  const handleAppFilling = async (stage: TermsStage): Promise<void> => {
    if (!isOn('enableAppFilling')) return;
    const within = bindToSession();
    const isLoggedIn = stage === 'login';
    const key = getTermsKey(stage, getUserCommonContext().customerId);
    // Before log-in the second record stays empty and matches nothing, since a missing entry is
    // undefined and the version is a string.
    const records = [readAcceptedVersions(key), isLoggedIn ? await within(fetchAcceptedVersions()) : {}];

    for (const feature of appFillingTNCConfig[stage]) {
      const { url = '', title = '', version = '' } = getTncInfoWithFeature(feature)?.[getLocale()] ?? {};
      // With "2" kept and "3" in the preferences, a current "3" is skipped and a current "4" is
      // shown. A document without an address in this locale is skipped as well.
      if (!url || records.some((record) => record[feature] === version)) continue;
      if (!(await within(isAccepted(feature, url, title)))) throw blocked();
      // Kept after each document, not at the end: a client who refuses the third one is not asked
      // about the first two next time.
      keepAcceptedVersion(key, feature, version);
      if (isLoggedIn) sendAcceptedVersion(feature, version);
    }
  };

  return { handleAppFilling };
}
