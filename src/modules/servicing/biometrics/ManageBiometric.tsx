/*
 * Shows one switch for the biometric log-in, worded for the type of biometrics on the device.
 * Switching on starts at once, while switching off first passes through a confirmation dialog. The
 * actual state and both operations live in `useBiometricSwitch`; the page itself remembers no more
 * than whether it is asking. Where the texts hold a tip for the type, it contains a button that
 * opens the terms in the phone app.
 */
import { type MouseEvent, useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { WarningCircle } from '@/icons/WarningCircle';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { BiometricType, TncDocumentType } from '@/services/bridge/records';
import { useTncSdk } from '@/services/bridge/useTncSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { compactDialog } from '../common/dialogPlacement';
import { PageHeading } from '../common/PageHeading';
import { ServicingLayout } from '../common/ServicingLayout';
import { SwitchRow } from '../common/SwitchRow';
import { BiometricIcon } from './BiometricIcon';
import styles from './ManageBiometric.module.css';
import { useBiometricSwitch } from './useBiometricSwitch';

/** Switches the log-in by face or fingerprint on and off. */
export function ManageBiometric() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.biometric' });
  const { biometricType } = useDxaBiometricType();
  const { isOn, isBusy, switchOn, switchOff } = useBiometricSwitch();
  const [isAsking, setAsking] = useState(false);
  // Fills the name of the method into the texts, so one set of sentences serves each type.
  const method = { key: t(`key.${biometricType}`) };
  // The empty default replaces the key that a missing translation would otherwise return, so a
  // type without a tip gets no paragraph.
  const tip = t(`tips.${biometricType}`, { defaultValue: '' });

  const press = () => {
    // A press during a running operation is dropped, as `isOn` may be about to change.
    if (isBusy) return;
    if (isOn) setAsking(true);
    else void switchOn();
  };
  const stopAsking = () => setAsking(false);
  // Closes the question first, so that it does not stay open over the operation or over an error
  // that follows it.
  const confirm = () => {
    stopAsking();
    void switchOff();
  };

  // In the tip, the `a` tag of the translation is replaced by `TermsLink`, which shows its own
  // label and not the words inside the tag. In the dialog, cancelling is the primary action and
  // disabling the secondary one.
  return (
    <ServicingLayout backGroundEnabled>
      <PageHeading title={t('title')} subtitle={t('subtitle', method)} />
      <SwitchRow
        isCard
        icon={<BiometricIcon type={biometricType} />}
        label={t('toggle', method)}
        description={t('description', method)}
        isOn={isOn}
        onPress={press}
      />
      {tip && (
        <p className={styles.tips}>
          <Trans
            t={t}
            i18nKey={`tips.${biometricType}`}
            components={{ a: <TermsLink type={biometricType} /> }}
          />
        </p>
      )}
      <Dialog
        {...compactDialog}
        isOpen={isAsking}
        isSmallIcon
        icon={<WarningCircle width={45} height={45} color="#D50000" aria-hidden />}
        title={t('confirm-dialog.title', method)}
        content={t('confirm-dialog.content', method)}
        enableKeyboardNavigation
        onClose={stopAsking}
        actions={[
          { label: t('confirm-dialog.action.disable'), type: 'overlaySecondary', onClick: confirm },
          { label: t('confirm-dialog.action.cancel'), type: 'overlayPrimary', onClick: stopAsking },
        ]}
      />
    </ServicingLayout>
  );
}

/** Opens the terms in the phone app's own viewer. */
function TermsLink({ type }: { type: BiometricType }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.biometric' });
  const { open } = useTncSdk();

  const show = async (event: MouseEvent) => {
    event.preventDefault();
    const url = t(type === BiometricType.FACE ? 'tnc-dialog.face-tnc' : 'tnc-dialog.touch-tnc');
    // Nothing but an exact match with URL is opened as a web page; any other value of the text, a
    // missing one included, is treated as a PDF.
    const urlType =
      t('tnc-dialog.tnc-type') === TncDocumentType.URL ? TncDocumentType.URL : TncDocumentType.PDF;
    // The viewer belongs to the phone app and may reject the call. The failure is logged and goes
    // no further, since the switch does not depend on the terms.
    try {
      await open({
        configs: [{ url, urlType }],
        title: t('tnc-dialog.title'),
        agreeText: t('tnc-dialog.close'),
      });
    } catch (error) {
      console.error('[SDK Error] Terms not shown:', describeFailure(error));
    }
  };

  return (
    <button type="button" className={styles.link} onClick={show}>
      {t(`tnc.${type}`)}
    </button>
  );
}
