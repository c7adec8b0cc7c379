import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import type { WithLoginForm } from '../form/useFormInstance';
import { useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';

export interface MultiFactorInfo {
  isMultiFactorRegistered: boolean;
  multiFactorRegisteredUserId: string;
}

/** A token that does not answer counts as one that says no. */
async function ask(question: () => Promise<boolean>, subject: string): Promise<boolean> {
  try {
    return await question();
  } catch (error) {
    console.error(`[SDK Error] ${subject}`, describeFailure(error));
    return false;
  }
}

/** What the phone's tokens know of their registration. No operation rejects. */
export function useMultiFactorStatus(loginForm?: WithLoginForm['loginForm']) {
  const { isOn } = useLoginSettings();
  const softToken = useSoftTokenSdk();
  const cfca = useCfcaSdk();

  const updateOfflinePinStatus = async (): Promise<void> => {
    if (!isOn('enableSoftToken')) return;
    const hasPin = await ask(softToken.checkOfflinePinStatus, 'SoftToken SDK Error: checkOfflinePinStatus');
    useLoginStore.getState().setOfflinePinStatus(hasPin);
    if (!hasPin) loginForm?.resetForm();
  };

  const updateCFCARegistrationStatus = async (): Promise<void> => {
    if (!isOn('enableCFCA')) return;
    const isRegistered = await ask(cfca.checkRegistrationStatus, 'CFCA SDK Error: checkRegistrationStatus');
    if (!isRegistered) loginForm?.resetForm();
  };

  /** Where a market has both tokens, the certificate token has the last word. */
  const getMultiFactorInfo = async (): Promise<MultiFactorInfo> => {
    const info = { isMultiFactorRegistered: false, multiFactorRegisteredUserId: '' };
    const tokens = [...(isOn('enableSoftToken') ? [softToken] : []), ...(isOn('enableCFCA') ? [cfca] : [])];
    try {
      for (const token of tokens) {
        info.isMultiFactorRegistered = await token.checkRegistrationStatus();
        info.multiFactorRegisteredUserId = await token.getRegisteredUserId();
      }
    } catch (error) {
      console.error('[SDK Error] SDK Error:', describeFailure(error));
    }
    return info;
  };

  return { updateOfflinePinStatus, updateCFCARegistrationStatus, getMultiFactorInfo };
}
