/*
 * Offers the shared flows of several modules as buttons, each with an output beside it that tells
 * how its last run ended. The page first prepares what the flows expect to find: the address,
 * module versions, earlier keys, a public key, a user and a verified status. Only then does it
 * mount the flows, together with the change-credential and key-registration components, in one
 * test shell. A journey presses a button, deals with whatever appears, and reads the output, which
 * is labelled with the flow's name.
 */
import { useState } from 'react';
import { readTestAddress, startTestPage, TestShell } from '../kit/startTestPage';
import './gallery.css';
import { useBiometricDisable } from '@/modules/shared/biometrics/useBiometricDisable';
import { useBiometricMigration } from '@/modules/shared/biometrics/useBiometricMigration';
import { useBiometricRegister } from '@/modules/shared/biometrics/useBiometricRegister';
import { useBiometricStatus } from '@/modules/shared/biometrics/useBiometricStatus';
import { useBiometricToken } from '@/modules/shared/biometrics/useBiometricToken';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import { useChangeUsernamePassword } from '@/modules/shared/change-credential/useChangeUsernamePassword';
import { UsefulLinkDrawer } from '@/modules/shared/help/UsefulLinkDrawer';
import { useZvKey } from '@/modules/shared/zv-key/useZvKey';
import { ZvKeyRegister } from '@/modules/shared/zv-key/ZvKeyRegister';
import { ModuleName } from '@/services/configuration/moduleName';
import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';
import { Market } from '@/services/environment/environment';
import { restAdapter } from '@/services/http/RestAdapter';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { useModuleVersionStore } from '@/services/logging/useModuleVersionStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { deploymentSettings } from '@/services/settings';

const CONFIG = { [ModuleName.LOGIN]: { enableChangePassword: { value: 'Y' } } };
/**
 * The same user goes into the user context at log-in and into the enrol and switch-off flows, so
 * that these act on the user who is logged in.
 */
const CLIENT = { userId: 'lin', identifier: 'device-1' };

/** What the log-in would have left. */
async function logIn() {
  // The bytes 1, 0, 1 are the public exponent 65537 (1 × 65536 + 0 × 256 + 1). Only the public
  // half is kept, so the page can encipher with this key but nothing here can read the result
  // again.
  const { publicKey } = await crypto.subtle.generateKey(
    { name: 'RSA-OAEP', modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]), hash: 'SHA-1' },
    true,
    ['encrypt', 'decrypt'],
  );
  // The key travels as Base64 of its SPKI bytes. Each byte first becomes one character, because
  // btoa takes a string and accepts no character code above 255.
  const key = new Uint8Array(await crypto.subtle.exportKey('spki', publicKey));
  useRsaEncryptionConfigStore.getState().setRsaEncryptionConfig({
    flag: 'Y',
    modulus: '',
    exponent: '',
    encodePublicKey: btoa(String.fromCharCode(...key)),
    nonce: 'N1',
  });
  useUserContextStore.getState().setUserCommonContext({ userId: CLIENT.userId });
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
}

/** The back end's code when it refused, else what the failure says. */
const findReason = (failure: unknown) =>
  restAdapter.extractError(failure).code || describeFailure(failure).message;

/** Starts a flow, and tells how it ended. */
function Flow({ name, start }: { name: string; start: () => Promise<unknown> }) {
  const [end, setEnd] = useState('');
  const run = async () => {
    setEnd('waiting');
    try {
      // An answer of { a: 1 } reads "done {"a":1}". A flow that resolves with nothing has no JSON,
      // and trim then leaves a bare "done".
      setEnd(`done ${JSON.stringify(await start()) ?? ''}`.trim());
    } catch (failure) {
      // A rejection without a reason counts as the user's own cancelling; with a reason, the
      // output shows the code or message that findReason picks.
      setEnd(failure === undefined ? 'cancelled' : `failed ${findReason(failure)}`);
    }
  };
  return (
    <p>
      <button type="button" onClick={run} style={{ minHeight: 44, minWidth: 200, border: '1px solid' }}>
        {name}
      </button>{' '}
      <output aria-label={name}>{end}</output>
    </p>
  );
}

function Flows() {
  const { mutateAsync: transfer } = useRestPost({ endpoint: '/payment/transfer' });
  const { register } = useBiometricRegister();
  const { get: getStatus } = useBiometricStatus();
  const { load } = useBiometricToken();
  const { loadLegacyRegistrationInfo, loadLegacyAuthInfo, closeMigration } = useBiometricMigration();
  const { disable } = useBiometricDisable();
  const { handleChangePass } = useChangeUsernamePassword();
  const { getZvKeyStatus, doZvKeyRegister } = useZvKey();
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  // Both reads finish before the migration is closed, and a failure in either leaves it open. Just
  // the two names are returned, so nothing else from the loads reaches the output.
  const migrate = async () => {
    const { registeredUserId } = await loadLegacyRegistrationInfo();
    const { username } = await loadLegacyAuthInfo();
    await closeMigration();
    return { registeredUserId, username };
  };

  return (
    <main className="gallery">
      <h1>Shared flows</h1>
      <Flow name="Transfer" start={async () => (await transfer({ amount: 5 })).data.data} />
      <Flow name="Enrol" start={() => register(CLIENT.userId, CLIENT.identifier)} />
      <Flow name="Status" start={getStatus} />
      <Flow name="Read token" start={load} />
      <Flow name="Migrate" start={migrate} />
      <Flow name="Switch off" start={() => disable(CLIENT)} />
      <Flow name="Change password" start={() => handleChangePass(true)} />
      <Flow name="Bind phone" start={async () => doZvKeyRegister(await getZvKeyStatus())} />
      <Flow name="Help" start={async () => setIsHelpOpen(true)} />
      <UsefulLinkDrawer appendToRoot visible={isHelpOpen} onClose={() => setIsHelpOpen(false)} />
    </main>
  );
}

readTestAddress(Market.IN);
useModuleVersionStore.getState().setModuleVersions({ 'private-bank-web': '0.1.0' });
// Those under which the journey's earlier registration was enciphered.
deploymentSettings.earlierAppKeys = {
  userId: { key: 'test-user-id-key-020', iv: 'test-user-iv-016' },
  password: { key: 'test-password-key020', iv: 'test-pass-iv-016' },
};
// Making the key takes a moment, so the module waits here. Without the wait the flows could mount,
// and be started, before the key, user and status are in their stores.
await logIn();
startTestPage(
  <TestShell config={CONFIG}>
    <ChangeCredential />
    <ZvKeyRegister />
    <Flows />
  </TestShell>,
);
