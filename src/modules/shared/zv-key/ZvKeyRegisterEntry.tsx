import { useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { Label } from '@/design-system/label/Label';
import { TextLink } from '@/design-system/link/TextLink';
import { ToolTip } from '@/design-system/text-input/ToolTip';
import { CoinHelp } from '@/icons/CoinHelp';
import { HeroMall } from '@/icons/HeroMall';
import { HeroMobile } from '@/icons/HeroMobile';
import { LockIconColored } from '@/icons/LockIconColored';
import { SidebarBackButton } from '../frame/SidebarBackButton';
import { ZvKeyRegisterStep, type ZvKeyRun } from './records';
import { useZvKeyProcess } from './useZvKeyProcess';
import styles from './ZvKeyRegisterEntry.module.css';

const FEATURES = [
  { name: 'feature1', Icon: HeroMall },
  { name: 'feature2', Icon: HeroMobile },
];

/** Tells the client what binding the phone is good for. */
export function ZvKeyRegisterEntry({ run }: { run: ZvKeyRun }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.zv-key.zv-key-register-entry' });
  const { config, changeStep, completeFlow, goBack } = run;
  const { doZvKeyVerify, verifyAndRegister } = useZvKeyProcess(run);
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  const closeNotice = () => setIsNoticeOpen(false);

  const begin = () => {
    if (config.requiredSteps.includes(ZvKeyRegisterStep.WiFiReminder)) {
      changeStep(ZvKeyRegisterStep.WiFiReminder);
    } else void verifyAndRegister(true);
  };
  const postpone = () => {
    if (config.isZvKeyVerified) completeFlow();
    else void doZvKeyVerify({ isShowResult: true });
  };

  return (
    <FormLayout
      footerDesignStyle="curved"
      header={{
        title: t('title'),
        leadingAction: goBack,
        customSidebarContent: <SidebarBackButton onClick={goBack} />,
      }}
      content={{ contentGap: 24 }}
      footer={{
        ctas: [
          { label: t('action.enable-later'), onClick: postpone, className: styles.cta ?? '' },
          { label: t('action.enable-now'), onClick: begin, className: styles.cta ?? '' },
        ],
      }}
    >
      <h2>
        <Label variant="pageTitle">{t('sub-title')}</Label>
      </h2>
      {FEATURES.map(({ name, Icon }) => (
        <div key={name} className={styles.feature}>
          <Icon aria-hidden />
          <p>{t(name)}</p>
        </div>
      ))}
      <ToolTip
        content={
          <div>
            <h3 className={styles.tipTitle}>
              {t('toolTip.title')}
              <LockIconColored aria-hidden />
            </h3>
            <ul className={styles.tipList}>
              <li>
                <Trans
                  t={t}
                  i18nKey="toolTip.content"
                  components={{ a: <TextLink onClick={() => setIsNoticeOpen(true)} /> }}
                />
              </li>
            </ul>
          </div>
        }
      />
      <Dialog
        isOpen={isNoticeOpen}
        appendToRoot
        enableKeyboardNavigation
        onClose={closeNotice}
        dialogAriaLabel={t('notice-modal.title')}
        icon={<CoinHelp width={240} height={240} aria-hidden />}
        title={t('notice-modal.title')}
        content={`${t('notice-modal.content1')}\n\n${t('notice-modal.content2')}`}
        actions={[{ label: t('notice-modal.action.close'), type: 'lightPrimary', onClick: closeNotice }]}
      />
    </FormLayout>
  );
}
