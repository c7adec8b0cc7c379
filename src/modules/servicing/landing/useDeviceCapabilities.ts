/*
 * Gathers what the device, the user and the configuration allow into named flags, and answers
 * whether a service's condition is met. Some flags are worked out anew at each render; the others
 * need the phone's SDKs and are filled in by check, one step after another. The checked flags are
 * state of the calling component, so each user of the hook has its own.
 */
import { useState } from 'react';
import { useNotificationOffer } from '@/modules/shared/notifications/useNotificationOffer';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { useUserContext } from '@/services/session/useUserContext';

const UNCHECKED = {
  isDuRadazeKeyAvailable: false,
  isFaceIdAvailable: false,
  isTouchIdAvailable: false,
  isCfcaAvailable: false,
  isEnableScreenshotSetting: false,
};
/**
 * A step returns just the flags it has found out, and check merges them into the rest.
 */
type CheckStep = () => Promise<Partial<typeof UNCHECKED>>;

/** What this device and market can do, by the names that services give as `onCondition`. Some are false until `check` has run. */
export function useDeviceCapabilities() {
  const { isConfigEnabled } = useConfig();
  const { isNotificationOffered } = useNotificationOffer();
  const { getUserAdditionalContext } = useUserContext();
  const { isAndroidNative } = useDeviceInfo();
  const softToken = useSoftTokenSdk();
  const biometric = useBiometricSdk();
  const cfca = useCfcaSdk();
  const [checked, setChecked] = useState(UNCHECKED);
  const isOn = (key: string) => isConfigEnabled(ModuleName.SERVICING, key);

  // In the first step the calls are chained, so the offline PIN isn't asked about when the
  // registration check already said no.
  const steps: CheckStep[] = [
    async () => ({
      isDuRadazeKeyAvailable:
        (await softToken.checkRegistrationStatus()) &&
        (await softToken.checkOfflinePinStatus()) &&
        getUserAdditionalContext().cslBcpMode !== 'true',
    }),
    async () => {
      // TOUCH and BIOMETRIC both count as Touch ID, so once this step succeeds exactly one of the
      // two flags is true. If getType fails, both keep their earlier value.
      const type = await biometric.getType();
      const isTouchIdAvailable = type === BiometricType.TOUCH || type === BiometricType.BIOMETRIC;
      return { isTouchIdAvailable, isFaceIdAvailable: !isTouchIdAvailable };
    },
    async () => ({ isCfcaAvailable: await cfca.checkRegistrationStatus() }),
    async () => ({ isEnableScreenshotSetting: isAndroidNative && isOn('enableScreenshotSetting') }),
  ];

  const check = async (): Promise<void> => {
    // Each step has its own try, so one failing SDK is logged and the later steps still run. The
    // promise of check therefore doesn't reject because of a failed step.
    for (const step of steps) {
      try {
        const found = await step();
        // Merges into the latest state, not into the checked of this render, which would lose what
        // earlier steps of the same run had found.
        setChecked((before) => ({ ...before, ...found }));
      } catch (error) {
        console.error('[SDK Error] Capability not checked:', describeFailure(error));
      }
    }
  };

  // The notification flags and the two read from the configuration don't wait for check and are
  // right from the first render.
  const flags = {
    ...checked,
    showNotification: isNotificationOffered(),
    isEnableCommunicationSetting: isNotificationOffered(),
    isEnableChangePW: isOn('enableChangePW'),
    isHideL2EntryLeftIcon: isOn('hideL2EntryLeftIcon'),
  };
  // The wider type allows a lookup by any string. Comparing with true, below, turns away unknown
  // names and inherited ones: "toString" finds a function, which isn't true. A service without a
  // condition is available.
  const byName: Readonly<Record<string, unknown>> = flags;

  return {
    ...flags,
    check,
    /** A name that is no capability counts as one that is missing. */
    isAvailable: ({ onCondition }: { onCondition?: string }): boolean =>
      !onCondition || byName[onCondition] === true,
  };
}
