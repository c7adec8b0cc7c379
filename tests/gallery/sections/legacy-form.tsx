/*
 * Shows the older form with its validation, a form step, selectable chips and a terms checkbox.
 * Section holds the state for folding and for agreement, while LoginForm owns its form instance
 * and each Chips wrapper its own selection, so the samples do not affect one another.
 */
import { type ReactNode, useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { FormLegacy } from '@/design-system/legacy-form/FormLegacy';
import { FormStepContent } from '@/design-system/legacy-form/FormStepContent';
import {
  MultipleDirectSelection,
  type MultipleDirectSelectionProps,
} from '@/design-system/legacy-form/MultipleDirectSelection';
import { TermCondition } from '@/design-system/legacy-form/TermCondition';
import { BasicInput } from '@/design-system/text-input/BasicInput';

export const title = 'Form, chips and steps';

const sheet = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 480px), 1fr))',
  gap: '32px 40px',
} as const;

/**
 * The value is the position in the list: SGD is 0, USD 1, Hong Kong dollar 3. The sample with [1,
 * 3] thus starts with USD and Hong Kong dollar, and inserting a currency shifts such selections.
 */
const CURRENCIES = [
  'SGD',
  'USD',
  'Euro',
  'Hong Kong dollar',
  'Swiss franc',
  'Yen',
  '人民币',
  'Pound sterling',
].map((label, value) => ({ label, value }));
/**
 * Used with value 0 next to slice(1, 3), which brings 1 and 2, so the values stay distinct.
 */
const LONG_LABEL =
  'A portfolio with a name that is far longer than any screen of a phone is wide, so it ends early';

/**
 * A grid item is by default no narrower than its content. minWidth 0 lifts that, so the long chip
 * label cannot widen the column.
 */
function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <div style={{ minWidth: 0 }}>
      <p style={{ marginBottom: 8, color: '#666', fontSize: 12 }}>{name}</p>
      {children}
    </div>
  );
}

/**
 * The given value is only the first selection; after that the state decides. Value and onChange
 * follow the spread and so replace any passed in.
 */
function Chips({ value: first = [], ...others }: MultipleDirectSelectionProps) {
  const [value, setValue] = useState(first);
  return (
    <MultipleDirectSelection {...others} value={value} onChange={({ target }) => setValue(target.value)} />
  );
}

/**
 * The names "user" and "code" must be the same in Item and in getFieldError. The errors are read
 * during render, so a message appears only when this component renders again.
 */
function LoginForm() {
  const [form] = FormLegacy.useForm();
  FormLegacy.useFormStatus(form);
  return (
    <FormLegacy form={form} aria-label="Log-in">
      <div style={{ display: 'grid', gap: 24 }}>
        <FormLegacy.Item name="user" label="User name" rules={USER_RULES}>
          <BasicInput placeholder="At least 3 characters" errMessage={form.getFieldError('user')} />
        </FormLegacy.Item>
        <FormLegacy.Item name="code" label="Code" rules={CODE_RULES}>
          <BasicInput placeholder="Digits" errMessage={form.getFieldError('code')} />
        </FormLegacy.Item>
        <Button type="submit">Log in</Button>
      </div>
    </FormLegacy>
  );
}

/**
 * Declared after LoginForm but read only when it renders, by which time the module has been
 * evaluated.
 */
const USER_RULES = [{ required: true, message: 'Please enter your user name' }, { min: 3 }];
/**
 * The pattern also accepts an empty string, so the required rule is what catches a missing code;
 * "12a" fails the pattern.
 */
const CODE_RULES = [{ required: true }, { pattern: /^\d*$/ }];

export function Section() {
  // Folding changes only a prop of the mounted Chips, so its selection survives both directions.
  const [isFolded, setIsFolded] = useState(true);
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <div style={sheet}>
      <Sample name="Form">
        <LoginForm />
      </Sample>
      <Sample name="Step">
        <FormStepContent title="Statement language" subtitle="It applies from your next statement on.">
          <BasicInput aria-label="Language" placeholder="Language" />
          <BasicInput aria-label="Reason" placeholder="Reason" />
        </FormStepContent>
      </Sample>
      <Sample name="Chips">
        <Chips aria-label="Currencies" options={CURRENCIES} value={[1, 3]} />
      </Sample>
      <Sample name="Chips, long label">
        <Chips
          aria-label="Portfolios"
          options={[{ label: LONG_LABEL, value: 0 }, ...CURRENCIES.slice(1, 3)]}
        />
      </Sample>
      <Sample name="Chips, folded">
        <Chips aria-label="Folded" options={CURRENCIES} fold={isFolded} maxRows={1} />
        <Button size="small" variant="lightSecondary" onClick={() => setIsFolded(!isFolded)}>
          {isFolded ? 'Show all' : 'Show fewer'}
        </Button>
      </Sample>
      <Sample name="Chips, disabled">
        <Chips aria-label="Disabled" options={CURRENCIES.slice(0, 3)} value={[1]} disabled />
      </Sample>
      <Sample name="Terms">
        <TermCondition
          checked={isAgreed}
          onChange={(event) => setIsAgreed(event.target.checked)}
          customContent={
            <p>
              I have read the <a href="#terms">terms of use</a> and agree that the bank may send me notices
              about my accounts electronically.
            </p>
          }
        />
      </Sample>
    </div>
  );
}
