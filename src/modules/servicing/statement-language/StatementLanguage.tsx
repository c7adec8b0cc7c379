import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Radio } from '@/design-system/choice/Radio';
import { RadioGroup } from '@/design-system/choice/RadioGroup';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { Dialog } from '@/design-system/dialog/Dialog';
import { CoinHelp } from '@/icons/CoinHelp';
import { HeroIDcard } from '@/icons/HeroIDcard';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { useCaughtBack } from '@/services/navigation/useCaughtBack';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { compactDialog } from '../common/dialogPlacement';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SkeletonRows } from '../common/SkeletonRows';
import { ServicingOtpEntry } from '../one-time-password/ServicingOtpEntry';
import { SERVICING_HOME } from '../paths';
import styles from './StatementLanguage.module.css';
import { useStatementLanguageCifs } from './statementLanguageCalls';
import {
  type LanguageSelections,
  type StatementLanguageCif,
  statementLanguageCodes,
  toCifKey,
} from './statementLanguages';
import { useLanguageChange } from './useLanguageChange';

const TEXTS = { keyPrefix: 'pages.statementLanguage' };

/** The language of the statements, for each of the client's CIFs. */
export function StatementLanguage() {
  const { t } = useTranslation(undefined, TEXTS);
  const { goto } = useRouterDirection(useNavigate());
  const { status, data: cifs, reload } = useStatementLanguageCifs();
  const [chosen, setChosen] = useState<LanguageSelections>({});
  const loaded = Object.fromEntries((cifs ?? []).map((cif) => [toCifKey(cif), cif.statementLanguage]));
  const selections = { ...loaded, ...chosen };
  const isChanged = Object.keys(chosen).some((key) => chosen[key] !== loaded[key]);
  const { isBusy, otpStep, change } = useLanguageChange(selections);
  const leave = () => goto(SERVICING_HOME, { replace: true });
  useCaughtBack(otpStep !== undefined, () => otpStep?.properties.onClose());

  if (otpStep) return <ServicingOtpEntry key={otpStep.number} {...otpStep.properties} />;
  return (
    <ServicingFormPage
      title={t('title')}
      subtitle={t('subtitle')}
      onBack={leave}
      isBusy={isBusy}
      isWaiting={status === 'loading'}
      action={{ label: t('submit'), isDisabled: !isChanged, onPress: change }}
    >
      {status === 'loading' && <SkeletonRows count={6} height={48} />}
      {status === 'failed' && <FailureNotice onRetry={reload} />}
      {cifs && (
        <div className={styles.cifList}>
          {cifs.map((cif) => (
            <LanguagePanel
              key={toCifKey(cif)}
              cif={cif}
              language={selections[toCifKey(cif)]}
              onChange={(code) => setChosen({ ...chosen, [toCifKey(cif)]: code })}
            />
          ))}
        </div>
      )}
      <Dialog
        {...compactDialog}
        isOpen={cifs?.length === 0}
        enableKeyboardNavigation
        onClose={leave}
        icon={<CoinHelp aria-hidden />}
        title={t('errorMessage')}
        actions={[{ label: t('errorButton'), type: 'overlayPrimary', onClick: leave }]}
      />
    </ServicingFormPage>
  );
}

interface LanguagePanelProps {
  cif: StatementLanguageCif;
  language: string | undefined;
  onChange: (code: string) => void;
}

function LanguagePanel({ cif, language = '', onChange }: LanguagePanelProps) {
  const { t } = useTranslation(undefined, TEXTS);
  const title = `${cif.cifNumber} (${cif.investmentCentre})`;
  return (
    <CollapsiblePanel
      defaultInExpand
      title={title}
      data-analytics-disabled="true"
      leftIcon={<HeroIDcard aria-hidden />}
      className={styles.languageRadioGroup}
      expandElement={
        <RadioGroup
          name={`${toCifKey(cif)}-language-options`}
          orientation="vertical"
          aria-label={title}
          value={language}
          onChange={onChange}
        >
          {statementLanguageCodes.map((code) => (
            <Radio key={code} value={code}>
              {t(`languageList.${code}`)}
            </Radio>
          ))}
        </RadioGroup>
      }
    />
  );
}
