import { StrictMode, Suspense, useMemo, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { I18nextProvider } from 'react-i18next';
import { HashRouter } from 'react-router';
import '@/design-system/styles/coreSheet';
import './gallery.css';
import { useBiometricDisable } from '@/modules/shared/biometrics/useBiometricDisable';
import { useBiometricMigration } from '@/modules/shared/biometrics/useBiometricMigration';
import { useBiometricRegister } from '@/modules/shared/biometrics/useBiometricRegister';
import { useBiometricStatus } from '@/modules/shared/biometrics/useBiometricStatus';
import { useBiometricToken } from '@/modules/shared/biometrics/useBiometricToken';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import { useChangeUsernamePassword } from '@/modules/shared/change-credential/useChangeUsernamePassword';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { LocaleSync } from '@/modules/shared/frame/LocaleSync';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { UsefulLinkDrawer } from '@/modules/shared/help/UsefulLinkDrawer';
import { getSharedModuleMockConfig } from '@/modules/shared/mocks';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { useMultiFactorForbiddenHandler } from '@/modules/shared/multi-factor/useMultiFactorForbiddenHandler';
import { useZvKey } from '@/modules/shared/zv-key/useZvKey';
import { ZvKeyRegister } from '@/modules/shared/zv-key/ZvKeyRegister';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';
import { Envs, isMember, Locale, Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { restAdapter } from '@/services/http/RestAdapter';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { useModuleVersionStore } from '@/services/logging/useModuleVersionStore';
import { ModuleServiceProvider } from '@/services/provider/ModuleServiceProvider';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { deploymentSettings } from '@/services/settings';

const CONFIG = { [ModuleName.LOGIN]: { enableChangePassword: { value: 'Y' } } };
const TEXTS = { en: {}, 'zh-CN': {}, 'zh-TW': {}, vi: {} };
const CLIENT = { userId: 'lin', identifier: 'device-1' };

/** The shared answers of the market, but for the paths that the address leaves to the network: "?network=/a,/b". */
function chooseAnswers(market: Market) {
  const fromNetwork = getUrlParam('network')?.split(',') ?? [];
  const answers = Object.entries(getSharedModuleMockConfig(market));
  return Object.fromEntries(answers.filter(([path]) => !fromNetwork.includes(path)));
}

/** What the log-in would have left. */
async function logIn() {
  const { publicKey } = await crypto.subtle.generateKey(
    { name: 'RSA-OAEP', modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]), hash: 'SHA-1' },
    true,
    ['encrypt', 'decrypt'],
  );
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
      setEnd(`done ${JSON.stringify(await start()) ?? ''}`.trim());
    } catch (failure) {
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

/** The shared hosts inside the providers, as the shell mounts them. */
function Page({ market }: { market: Market }) {
  const { processMultiFactor: authenticate, completeMultiFactor: complete } =
    useMultiFactorForbiddenHandler();
  const http = useMemo(
    () => ({ onRestForbiddenHandler: { authenticate, complete } }),
    [authenticate, complete],
  );
  const [answers] = useState(() => chooseAnswers(market));
  const i18n = useInitI18n(TEXTS);
  return (
    <ModuleServiceProvider
      module={ModuleName.CORE}
      commonConfig={defaultCommonConfig}
      subModulesConfig={CONFIG}
      mockConfig={answers}
      httpProviderProps={http}
    >
      <I18nextProvider i18n={i18n}>
        <LocaleSync />
        <GlobalComponents />
        <MultiFactorForm />
        <ChangeCredential />
        <ZvKeyRegister />
        <Flows />
      </I18nextProvider>
    </ModuleServiceProvider>
  );
}

declare global {
  interface Window {
    /** Ends the client's session, as a log-out does. */
    endSession?: () => void;
  }
}

async function start(root: HTMLElement) {
  const [market, locale] = [getUrlParam('market'), getUrlParam('locale')];
  const { setEnv, setMarket, getMarket } = useConfigStore.getState();
  setEnv(Envs.MOCK);
  setMarket(isMember(Market, market) ? market : Market.IN);
  if (isMember(Locale, locale)) useLocaleStore.getState().setLocale(locale);
  await logIn();
  useModuleVersionStore.getState().setModuleVersions({ 'private-bank-web': '0.1.0' });
  window.endSession = () => useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
  // Those under which the journey's earlier registration was enciphered.
  deploymentSettings.earlierAppKeys = {
    userId: { key: 'test-user-id-key-020', iv: 'test-user-iv-016' },
    password: { key: 'test-password-key020', iv: 'test-pass-iv-016' },
  };

  createRoot(root).render(
    <StrictMode>
      <HashRouter>
        <Suspense>
          <Page market={getMarket()} />
        </Suspense>
      </HashRouter>
    </StrictMode>,
  );
}

const root = document.getElementById('root');
if (root) void start(root);
