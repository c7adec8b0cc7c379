/*
 * Shows one schema-driven form three times: fresh, with errors from the start, and disabled. The
 * schema holds the rules, useForm takes it with the starting values, and each FormItem ties its
 * input to a schema key by name. A submit only writes the username to the status line; nothing
 * leaves the page. Each Example owns its form and status, so the three do not affect one another.
 */
import { useState } from 'react';
import { z } from 'zod';
import { Button } from '@/design-system/button/Button';
import { DatePicker } from '@/design-system/date-picker/DatePicker';
import { MultipleDirectSelection } from '@/design-system/legacy-form/MultipleDirectSelection';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { PINInput } from '@/design-system/pin-input/PINInput';
import { Form } from '@/design-system/schema-form/Form';
import { FormItem } from '@/design-system/schema-form/FormItem';
import { useForm, VALIDATION_MODE } from '@/design-system/schema-form/useForm';
import { Select } from '@/design-system/select/Select';
import { BasicInput } from '@/design-system/text-input/BasicInput';

export const title = 'Schema-driven forms';

/**
 * The keys must match the FormItem names in Example. The username pattern also matches an empty
 * text, so the minimum length rests on min(8) alone. J. D. breaks both rules: it has 5 characters,
 * among them dots and a space.
 */
const schema = z.object({
  username: z.string().min(8, 'At least 8 characters').regex(/^\w*$/, 'Letters and digits only'),
  password: z.string().min(8, 'At least 8 characters'),
  code: z.string().length(6, 'Please enter all six digits'),
  birthday: z.date().optional(),
  country: z.string(),
  topics: z.array(z.string()),
});

const COUNTRIES = [
  { id: 'SG', label: 'Singapore' },
  { id: 'HK', label: 'Hong Kong' },
];
const TOPICS = ['Markets', 'Property', 'Philanthropy'].map((value) => ({ value, label: value }));

/**
 * Handed to useForm as ready-made errors. The messages repeat the schema's texts by hand, so the
 * two must be changed together.
 */
const ERRORS = {
  username: { type: 'regex', message: 'Letters and digits only' },
  password: { type: 'min', message: 'At least 8 characters' },
  code: { type: 'length', message: 'Please enter all six digits' },
};

/**
 * The wrong flag switches three settings together: the starting username, the preset errors and
 * the focus on an error, which is turned off.
 */
function Example({ wrong = false, disabled = false }) {
  const [sent, setSent] = useState('');
  const form = useForm({
    schema,
    mode: VALIDATION_MODE.ON_TOUCHED,
    criteriaMode: 'all',
    defaultValues: wrong ? { username: 'J. D.' } : {},
    errors: wrong ? ERRORS : undefined,
    shouldFocusError: !wrong,
  });
  // The submit button takes the disabled flag separately, as isDisabled, besides the one given to
  // the form.
  return (
    <Form form={form} disabled={disabled} onSubmit={({ username }) => setSent(`Sent for ${username}`)}>
      <FormItem
        name="username"
        label="Username"
        subLabel="8 to 16 letters and digits"
        required
        showRequiredMark
      >
        <BasicInput placeholder="e.g. JohnDough90" />
      </FormItem>
      <FormItem name="password" label="Password" required>
        <PasswordInput type="CircleSolid" />
      </FormItem>
      <FormItem name="code" label="Code" delegateError>
        <PINInput type="CircleSolid" allowAutoFocus={false} aria-label="Code" />
      </FormItem>
      <FormItem name="birthday" label="Date of birth" bordered>
        <DatePicker />
      </FormItem>
      <FormItem name="country" label="Country">
        <Select options={COUNTRIES} />
      </FormItem>
      <FormItem name="topics" ariaLabel="Topics">
        <MultipleDirectSelection options={TOPICS} />
      </FormItem>
      <Button type="submit" isDisabled={disabled}>
        Continue
      </Button>
      <p role="status">{sent}</p>
    </Form>
  );
}

export function Section() {
  // auto-fit collapses empty columns, so on a wide page the three forms share the full width.
  return (
    <div
      style={{
        display: 'grid',
        gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 320px), 1fr))',
        gap: '48px 40px',
      }}
    >
      <Example />
      <Example wrong />
      <Example disabled />
    </div>
  );
}
