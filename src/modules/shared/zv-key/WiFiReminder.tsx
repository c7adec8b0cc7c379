import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { Checkbox } from '@/design-system/choice/Checkbox';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { Label } from '@/design-system/label/Label';
import { TextLink } from '@/design-system/link/TextLink';
import { IllustrationError } from '@/icons/IllustrationError';
import { StepError } from '@/icons/StepError';
import { StepSuccess } from '@/icons/StepSuccess';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { SidebarBackButton } from '../frame/SidebarBackButton';
import type { ZvKeyRun } from './records';
import { ScrollHint } from './ScrollHint';
import { useIsNetworkReady } from './useIsNetworkReady';
import { useScroll } from './useScroll';
import { useTerms } from './useTerms';
import { useZvKeyProcess } from './useZvKeyProcess';
import styles from './WiFiReminder.module.css';

const NOTICES = ['dec1', 'dec2', 'dec3', 'dec4'];

/** Has the client agree to the terms and connect by the SIM card, whose number is then verified. */
export function WiFiReminder({ run }: { run: ZvKeyRun }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.zv-key.wifi-reminder' });
  const { config, goBack, completeFlow } = run;
  const { doZvKeyVerify, verifyAndRegister } = useZvKeyProcess(run);
  const { showGenericDialog } = useGenericDialog();
  const phoneNumber = useRegisteredPhone(run);
  const isNetworkReady = useIsNetworkReady();
  const { isAgreed, openTerms, withdraw } = useTerms(run);
  const contentRef = useRef<HTMLDivElement>(null);
  const { isReachedBottom } = useScroll(contentRef);

  const postpone = () => {
    if (config.isZvKeyVerified) completeFlow();
    else void doZvKeyVerify({ isShowResult: true });
  };

  const goOn = () => {
    if (isNetworkReady) {
      void verifyAndRegister(false);
      return;
    }
    showGenericDialog({
      icon: <IllustrationError />,
      title: t('not-connect-modal.title'),
      content: t('not-connect-modal.content'),
      actions: [
        { label: t('not-connect-modal.action.verify-later'), type: 'overlaySecondary', onClick: postpone },
        { label: t('not-connect-modal.action.try-again'), type: 'overlayPrimary', onClick: () => {} },
      ],
    });
  };

  return (
    <FormLayout
      footerDesignStyle="curved"
      header={{
        leadingAction: goBack,
        customSidebarContent: <SidebarBackButton onClick={goBack} />,
      }}
      footer={{
        ctas: [
          { label: t('action.continue'), isDisabled: !isAgreed, onClick: goOn, className: styles.cta ?? '' },
        ],
      }}
    >
      <div className={styles.frame}>
        <div ref={contentRef} className={styles.content}>
          <h1>
            <Label variant="pageTitle">{t('title')}</Label>
          </h1>
          <div>
            <p>{t('description')}</p>
            <ul>
              <li>{t('feature1')}</li>
              <li>{t('feature2')}</li>
            </ul>
          </div>
          <ol className={styles.steps}>
            <Step isDone>
              <Trans t={t} i18nKey="registered-phone" values={{ phoneNumber }} components={STEP_MARKUP} />
            </Step>
            <Step isDone={isNetworkReady}>
              <Trans t={t} i18nKey="turn-off-wifi" components={STEP_MARKUP} />
            </Step>
          </ol>
          <div className={styles.terms}>
            <Checkbox
              checked={isAgreed}
              aria-label={t('termsAndConditions.done')}
              onChange={() => (isAgreed ? withdraw() : void openTerms())}
            />
            <p>
              <Trans
                t={t}
                i18nKey="read-agree-tnc"
                components={{ a: <TextLink onClick={() => void openTerms()} /> }}
              />
            </p>
          </div>
          <section className={styles.notice}>
            <h2>{t('notice.title')}</h2>
            <ol>
              {NOTICES.map((name) => (
                <li key={name}>{t(`notice.${name}`)}</li>
              ))}
            </ol>
          </section>
        </div>
        <ScrollHint show={!isReachedBottom} />
      </div>
    </FormLayout>
  );
}

const STEP_MARKUP = { label: <Label variant="pageTitle" className={styles.stepText ?? ''} />, br: <br /> };

function Step({ isDone, children }: { isDone: boolean; children: ReactElement }) {
  const Icon = isDone ? StepSuccess : StepError;
  return (
    <li className={isDone ? undefined : styles.open}>
      <Icon aria-hidden />
      {children}
    </li>
  );
}

/** The number that the bank knows, partly hidden; empty until it comes. */
function useRegisteredPhone({ setIsLoading }: ZvKeyRun): string {
  const [phoneNumber, setPhoneNumber] = useState('');
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<{ mobileNumber?: string } | undefined, object>({
    endpoint: getPath(BASE_PATH.REGISTRATION, SHARED_API_PATHS.ZV_KEY_CUSTOMER_PROFILE),
  });

  const load = useEffectEvent(async () => {
    setIsLoading(true);
    try {
      setPhoneNumber((await mutateAsync({})).data.data?.mobileNumber ?? '');
    } catch (error) {
      console.error('The registered phone number did not come:', describeFailure(error));
    } finally {
      setIsLoading(false);
    }
  });
  useEffect(() => {
    void load();
  }, []);

  return phoneNumber;
}
