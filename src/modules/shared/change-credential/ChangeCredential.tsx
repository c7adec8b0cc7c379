import { useTranslation } from 'react-i18next';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { FullPageLayer } from '../frame/FullPageLayer';
import { useEndWithoutHost } from '../frame/useEndWithoutHost';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import backdrop from './backdrop.png';
import styles from './ChangeCredential.module.css';
import { ChangeUsernamePassword } from './ChangeUsernamePassword';
import { createHeader, leaveChange } from './createHeader';
import type { CredentialType } from './records';
import { useChangeCredentialStore } from './useChangeCredentialStore';

const { resetChangeCredential } = useChangeCredentialStore.getState();

function ChangeHost() {
  const { showChangeCredentialPage, credentialType } = useChangeCredentialStore();
  useSubscribeEvent({ eventType: AppEvent.SessionInvalidated, listener: resetChangeCredential });
  useEndWithoutHost(resetChangeCredential);
  return showChangeCredentialPage && credentialType ? <ChangeLayer type={credentialType} /> : null;
}

function ChangeLayer({ type }: { type: CredentialType }) {
  const { t } = useTranslation(undefined, { keyPrefix: `shared-modules.change-${type}` });
  const { isConfigEnabled } = useConfig();
  return (
    <FullPageLayer className={styles.layer} aria-label={t('form.title')} onBack={leaveChange}>
      <PageLayout variant="image" backgroundImageSrc={backdrop} enableBottomSafeArea={false}>
        {isConfigEnabled(ModuleName.COMMON, 'enablePasscode') ? (
          <NoChangeHere title={t('form.title')} />
        ) : (
          <ChangeUsernamePassword key={type} type={type} />
        )}
      </PageLayout>
    </FullPageLayer>
  );
}

/** Clients who log in with a passcode have nothing to change here. */
function NoChangeHere({ title }: { title: string }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.error.common' });
  return (
    <FormLayout header={createHeader(title)}>
      <p className={styles.message}>{t('GENERAL_EXCEPTION')}</p>
    </FormLayout>
  );
}

/** Draws the change of a password or user name over its screen while one is under way. */
export const ChangeCredential = withPrefixProvider(ChangeHost);
