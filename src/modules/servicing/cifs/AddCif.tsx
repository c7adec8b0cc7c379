/*
 * Collects a CIF number, a booking centre and the acceptance of the terms, and lets them be sent
 * once all three are in order. What is wrong with a field is derived on each render, so the button
 * and the messages follow the same rules. An accepted answer goes to the success report, and a
 * refusal becomes a dialog over the form, which keeps its values for another try. The acceptance
 * is held by the page, and its control merely reports a toggle.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Radio } from '@/design-system/choice/Radio';
import { Select } from '@/design-system/select/Select';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { IllustrationError } from '@/icons/IllustrationError';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { bankPages } from '../bankPages';
import { cardDrawer } from '../common/dialogPlacement';
import { Field } from '../common/Field';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { useMessageDialog } from '../common/useMessageDialog';
import { useSubmission } from '../common/useSubmission';
import {
  BOOKING_CENTRES,
  CIF_NUMBER_MAX_LENGTH,
  findCifNumberFault,
  getAddCifErrorText,
} from './addCifRules';
import { CifAction, useCifAction } from './cifCalls';
import styles from './ManageCif.module.css';
import { useCifSuccess } from './useCifSuccess';

/**
 * Shared by both components, so that their keys resolve under the same prefix.
 */
const TEXTS = { keyPrefix: 'pages.manageCif.addCifPage' };

/** Adds another of the client's CIFs to his log-in. */
export function AddCif() {
  const { t } = useTranslation(undefined, TEXTS);
  const { goto } = useRouterDirection(useNavigate());
  const { handleCifAction } = useCifAction();
  const reportSuccess = useCifSuccess(CifAction.ADD);
  const showMessage = useMessageDialog();
  const { isBusy, submit } = useSubmission();
  const [cifNumber, setCifNumber] = useState('');
  // Set on the first blur and not reset, so no message shows during the first typing, but later
  // ones follow each keystroke.
  const [wasNumberLeft, setNumberLeft] = useState(false);
  const [centre, setCentre] = useState('');
  const [wasCentreLeft, setCentreLeft] = useState(false);
  const [isAccepted, setAccepted] = useState(false);
  // Empty text gives "cifNumberRequired", "12a" gives "cifNumberInvalid" and "12345" gives
  // undefined.
  const numberFault = findCifNumberFault(cifNumber);

  const add = () =>
    submit(async (isWanted) => {
      // The flag can be a constant, because the button stays disabled until the terms are
      // accepted.
      const answer = await handleCifAction(
        { cifNumber, investmentCentre: centre, tAndCFlag: true },
        CifAction.ADD,
      );
      if (answer.isAccepted) {
        // Called even if the answer comes late; isWanted goes along so that the report can take
        // this into account.
        reportSuccess(isWanted, { cifNumber, centre });
      } else if (!answer.isSessionOver) {
        // Codes without a text of their own get the general failure text. When the session is
        // over, no dialog is shown from here.
        const { title, message } = getAddCifErrorText(answer.code);
        const icon = <IllustrationError width={240} height={240} />;
        showMessage({ icon, title: t(title), content: t(message), button: t('addCifFailButton') });
      }
    });

  // Takes the result of an && chain: false or undefined spreads to no props, a key to the error
  // status and its text. An empty number that hasn't been left yet gives false, and so no message.
  const showFault = (key: string | false | undefined) =>
    key ? ({ status: 'error', errMessage: t(key) } as const) : {};
  return (
    <ServicingFormPage
      title={t('title')}
      subtitle={t('subtitle')}
      onBack={() => goto('/manage-cif')}
      isBusy={isBusy}
      action={{
        label: t('addButton'),
        isDisabled: Boolean(numberFault) || !centre || !isAccepted,
        onPress: add,
      }}
    >
      <Field label={t('cifNumber')}>
        {(id) => (
          <BasicInput
            id={id}
            inputMode="numeric"
            autoComplete="off"
            maxLength={CIF_NUMBER_MAX_LENGTH}
            placeholder={t('cifNumberPlaceholder')}
            value={cifNumber}
            {...showFault(wasNumberLeft && numberFault)}
            onChange={({ target }) => setCifNumber(target.value)}
            onBlur={() => setNumberLeft(true)}
          />
        )}
      </Field>
      <Field label={t('investCenter')}>
        {(id) => (
          <Select
            id={id}
            placeholder={t('investCenterPlaceholder')}
            drawerTitle={t('investCenterTitle')}
            drawerProps={cardDrawer}
            options={BOOKING_CENTRES.map(({ id: code, name }) => ({
              id: code,
              label: t(`investmentCenter.${name}`),
            }))}
            value={centre}
            {...showFault(wasCentreLeft && !centre && 'investCenterRequired')}
            onChange={(code: string) => setCentre(code)}
            onBlur={() => setCentreLeft(true)}
          />
        )}
      </Field>
      <Acceptance isAccepted={isAccepted} onToggle={() => setAccepted(!isAccepted)} />
    </ServicingFormPage>
  );
}

/**
 * A single radio used as an on/off control, so a second press takes the acceptance back. Its label
 * joins both halves of the sentence, since the second half is a separate button that opens the
 * terms.
 */
function Acceptance({ isAccepted, onToggle }: { isAccepted: boolean; onToggle: () => void }) {
  const { t } = useTranslation(undefined, TEXTS);
  const { open } = useBrowser();
  return (
    <div className={styles.terms}>
      {/* A radio button that is checked reports no change, and no press of the space bar either. */}
      <Radio
        checked={isAccepted}
        aria-label={`${t('termConditionPrefix')} ${t('termConditionPostfix')}`}
        onClick={onToggle}
        onKeyDown={(event) => {
          if (event.key === ' ') event.preventDefault();
        }}
        onKeyUp={(event) => {
          if (event.key !== ' ') return;
          // On an unchecked radio the browser would turn the space bar into a click as well, and
          // the two toggles would cancel each other out.
          event.preventDefault();
          onToggle();
        }}
      >
        {t('termConditionPrefix')}
      </Radio>
      <button type="button" className={styles.termConditionLink} onClick={() => open(bankPages.cifTerms)}>
        {t('termConditionPostfix')}
      </button>
    </div>
  );
}
