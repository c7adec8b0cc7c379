/*
 * Lays out the identity fields and picks the set that fits the journey. Each field names the form
 * value it belongs to, and those names must agree with the schema and the request of the
 * surrounding form. Text inputs share one wrapper, and the two selects share their drawer
 * settings. Labels come from one translation prefix, apart from the country names, which are shown
 * as they stand in the options.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FormItem } from '@/design-system/schema-form/FormItem';
import { Select } from '@/design-system/select/Select';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BasicInput, type BasicInputProps } from '@/design-system/text-input/BasicInput';
import drawerStyles from '../common/ResponsiveDrawer.module.css';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { DateOfBirthField } from './DateOfBirthField';
import { FieldHelp } from './FieldHelp';
import { TermsField } from './TermsField';
import styles from './UserProfile.module.css';
import { USER_PROFILE_OPTIONS } from './userProfileOptions';

/**
 * Shared by both selects, and kept outside the components so that the object stays the same
 * between renders. The prefix class goes along because a drawer appended to the root lies outside
 * the markup of the log-in pages.
 */
const drawerProps = {
  appendToRoot: true,
  prefixClassName: DXA_LOGIN_PREFIX_CLASS,
  drawerClassName: joinClasses(drawerStyles.desktopDrawer, styles.drawer),
};

/**
 * A hook in spite of its short form, so it has to be called at the top of a component and not
 * within a condition or callback.
 */
const useText = () => useTranslation(undefined, { keyPrefix: 'components.user-profile' }).t;

/** The fields by which a client proves who he is; the form around them is the page's. */
export function UserProfile({ journey }: { journey: DxaJourneyType }) {
  const t = useText();
  // A forgotten password needs the user name but neither personal data nor the terms; TermsField
  // is not mounted here, so this branch leaves the stored acceptance alone.
  if (journey === DxaJourneyType.FORGET_PASSKEY) {
    return (
      <>
        <UserNameField />
        <CifField />
        <InvestmentCenterField />
      </>
    );
  }
  // All other journeys get the full set. The date of birth is drawn through a render function,
  // which passes the field's props on to DateOfBirthField, and its inline error is turned off at
  // this level.
  return (
    <>
      <InvestmentCenterField />
      <CifField />
      <DocumentIdField />
      <LastNameField />
      <FormItem
        name="dateOfBirth"
        id="day"
        label={t('dateOfBirth')}
        labelClassName={styles.label}
        showInlineError={false}
        render={(field) => <DateOfBirthField {...field} />}
      />
      <CountryOfBirthField />
      <TermsField />
    </>
  );
}

interface TextFieldProps extends BasicInputProps {
  name: string;
  label: string;
  help?: ReactNode;
}

/**
 * Joins a label, an optional help element and an input into one form item. The remaining props are
 * spread after spellCheck, so a field may override that default. Without help, the extra class is
 * left out.
 */
function TextField({ name, label, help, ...input }: TextFieldProps) {
  return (
    <FormItem
      name={name}
      label={label}
      labelClassName={styles.label}
      subLabel={help}
      subLabelClassName={styles.help}
      className={joinClasses(styles.item, help !== undefined && styles.helpedItem)}
    >
      <BasicInput spellCheck={false} {...input} />
    </FormItem>
  );
}

function UserNameField() {
  const t = useText();
  return (
    <TextField
      name="username"
      label={t('username')}
      placeholder={t('usernamePlaceholder')}
      autoComplete="username"
      autoCapitalize="none"
      data-testid="input-username"
    />
  );
}

/**
 * inputMode asks phones for a numeric keypad, and maxLength stops typing at 15 characters. Neither
 * keeps letters out on a hardware keyboard, so the form's schema still has to check the value.
 */
function CifField() {
  const t = useText();
  return (
    <TextField
      name="cif"
      label={t('cifNumber')}
      help={
        <FieldHelp
          title={t('cifNumberHelpTitle')}
          body={t('cifNumberHelpBody')}
          okLabel={t('cifNumberHelpOk')}
          spacedBody
        />
      }
      placeholder={t('enterCifNumber')}
      inputMode="numeric"
      pattern="[0-9]*"
      maxLength={15}
      autoComplete="off"
      data-testid="input-cif-number"
    />
  );
}

function DocumentIdField() {
  const t = useText();
  return (
    <TextField
      name="documentId"
      label={t('documentId')}
      help={
        <FieldHelp
          title={t('documentIdHelpTitle')}
          body={t('documentIdHelpBody')}
          okLabel={t('documentIdHelpOk')}
        />
      }
      placeholder={t('enterDocumentId')}
      maxLength={25}
      autoComplete="off"
      data-testid="input-document-id"
    />
  );
}

function LastNameField() {
  const t = useText();
  return (
    <TextField
      name="lastName"
      label={t('lastName')}
      placeholder={t('enterLastName')}
      maxLength={50}
      autoComplete="family-name"
      data-testid="input-last-name"
    />
  );
}

/**
 * The options are built during rendering because their labels are translated. Each value is also
 * part of a translation key, so a new investment center needs a text under
 * investmentCenterOptions.
 */
function InvestmentCenterField() {
  const t = useText();
  return (
    <FormItem name="investment" label={t('investmentCenter')} labelClassName={styles.label}>
      <Select
        className={styles.select}
        options={USER_PROFILE_OPTIONS.investmentCenter.map(({ value }) => ({
          id: value,
          label: t(`investmentCenterOptions.${value}`),
        }))}
        placeholder={t('selectInvestmentCenter')}
        drawerTitle={t('investmentCenterDrawerTitle')}
        drawerProps={{ ...drawerProps, autoHeight: true }}
      />
    </FormItem>
  );
}

/**
 * Built once when the module loads, since these names do not pass through the translator. Id and
 * label are the same, so changing a name changes its id too.
 */
const COUNTRIES = USER_PROFILE_OPTIONS.countryOfBirth.map((name) => ({ id: name, label: name }));

function CountryOfBirthField() {
  const t = useText();
  return (
    <FormItem name="countryOfBirth" label={t('countryOfBirth')} labelClassName={styles.label}>
      <Select
        className={styles.select}
        options={COUNTRIES}
        placeholder={t('selectCountryOfBirth')}
        drawerTitle={t('countryOfBirth')}
        showSearch
        searchPlaceholder={t('search')}
        showIndexBar
        drawerProps={drawerProps}
      />
    </FormItem>
  );
}
