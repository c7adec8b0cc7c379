/*
 * Shows the input components side by side in their usual states: empty, filled, wrong and
 * disabled. Section lays the samples out in a grid, and Field puts a caption over each cell. The
 * samples pass fixed props and no handlers, except for the search bars, which go through the local
 * Search wrapper that keeps their text in state. The error state comes mostly from one shared
 * props object that is spread into different components.
 */
import { type ReactNode, useState } from 'react';
import { AmountWithCurrency } from '@/design-system/amount/AmountWithCurrency';
import { DateInput } from '@/design-system/date-input/DateInput';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { PINInput } from '@/design-system/pin-input/PINInput';
import { SearchBar, type SearchBarProps } from '@/design-system/search-bar/SearchBar';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { InlineFeedBack } from '@/design-system/text-input/InlineFeedBack';
import { ToolTip } from '@/design-system/text-input/ToolTip';
import { MagnifyingGlass } from '@/icons/MagnifyingGlass';
import { UserSquare } from '@/icons/UserSquare';

export const title = 'Inputs';

/**
 * The inner min() keeps a column from growing wider than a narrow container. At 700px two columns
 * fit (320 + 40 + 320 = 680) and stretch to 330px each; at 300px there is one column of 300px
 * instead of an overflowing one of 320px.
 */
const sheet = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 320px), 1fr))',
  gap: '32px 40px',
} as const;

/**
 * The caption is a plain paragraph that is not tied to the control, so it gives the control no
 * accessible name. That is why samples carry an aria-label of their own, and why a new sample
 * needs one too.
 */
function Field({ name, children }: { name: string; children: ReactNode }) {
  return (
    <div>
      <p style={{ marginBottom: 8, color: '#666', fontSize: 12 }}>{name}</p>
      {children}
    </div>
  );
}

/**
 * Spread last into a sample, so it would override a status or errMessage given before it. Without
 * "as const" the status is typed as string, so a component that narrowed this prop to a union of
 * literals would no longer compile with the spread. The message is a single string here, while the
 * sample "Text, wrong" passes a list of two, so that both forms are on show.
 */
const wrong = { status: 'error', errMessage: 'Please check this entry' };

/**
 * Search is declared further down, which works because function declarations are hoisted.
 */
export function Section() {
  // The notes and amounts at the end are mapped from literal lists, whose entries serve as both
  // key and variant or colour. An amount derives its other props from the colour: green gets "+"
  // and the secondary size, grey gets "-" and the secondary size, black gets "-" and the primary
  // size. A colour added to the list would therefore come out as a secondary amount with "-".
  return (
    <div style={sheet}>
      <Field name="Text">
        <BasicInput aria-label="Nickname" placeholder="e.g. JohnDough90" />
      </Field>
      <Field name="Text, filled, with icons">
        <BasicInput
          aria-label="User"
          value="JohnDough90"
          prefix={<UserSquare />}
          suffix={<MagnifyingGlass />}
        />
      </Field>
      <Field name="Text, counted">
        <BasicInput aria-label="Remark" value="Rent for May" maxLength={35} showCharacterCount />
      </Field>
      <Field name="Text, wrong">
        <BasicInput
          aria-label="Amount"
          value="12,,5"
          status="error"
          errMessage={['Digits only', 'At least 10']}
        />
      </Field>
      <Field name="Text, disabled">
        <BasicInput aria-label="Country" value="Singapore" disabled />
      </Field>
      <Field name="Text with a note">
        <BasicInput
          aria-label="Alias"
          placeholder="Alias"
          hasTooltip
          tooltipContent="Others see this name."
        />
      </Field>
      <Field name="Box">
        <BasicInput aria-label="Search portfolio" placeholder="Search portfolio" entryVariant="boxField" />
      </Field>
      <Field name="Box, wrong">
        <BasicInput aria-label="Passcode" value="12" entryVariant="boxField" {...wrong} />
      </Field>
      <Field name="Box, disabled">
        <BasicInput aria-label="Passcode" value="12" entryVariant="boxField" disabled />
      </Field>

      <Field name="Password">
        <PasswordInput aria-label="Password" placeholder="Password" type="CircleSolid" />
      </Field>
      <Field name="Password, filled">
        <PasswordInput aria-label="Password" value="12345678" type="CircleSolid" />
      </Field>
      <Field name="Password, longer than the field">
        <PasswordInput
          aria-label="Password"
          value="1234567890123456789012345678901234567890"
          type="CircleSolid"
        />
      </Field>
      <Field name="Password, brand mark, no eye">
        <PasswordInput aria-label="Password" value="12345678" visibilityToggle={false} />
      </Field>
      <Field name="Password, wrong">
        <PasswordInput aria-label="Password" value="1234" type="CircleSolid" {...wrong} />
      </Field>
      <Field name="Password, disabled">
        <PasswordInput aria-label="Password" value="12345678" type="CircleSolid" disabled />
      </Field>

      <Field name="Code">
        <PINInput aria-label="Code" allowAutoFocus={false} type="CircleSolid" pinLabel="One-time password" />
      </Field>
      <Field name="Code, begun">
        <PINInput
          aria-label="Code"
          allowAutoFocus={false}
          type="CircleSolid"
          value="123"
          prefixText="ABCD -"
        />
      </Field>
      <Field name="Code, brand marks">
        <PINInput aria-label="Code" allowAutoFocus={false} value="123456" />
      </Field>
      <Field name="Code, shown and wrong">
        <PINInput aria-label="Code" allowAutoFocus={false} value="123456" pinVisibility {...wrong} />
      </Field>
      <Field name="Code, disabled">
        <PINInput aria-label="Code" allowAutoFocus={false} value="1234" type="CircleSolid" disabled />
      </Field>

      <Field name="Date">
        <DateInput />
      </Field>
      <Field name="Date, chosen">
        <DateInput value="2024-03-05" />
      </Field>
      <Field name="Date that can be cleared">
        <DateInput value="2024-03-05" showClearIcon />
      </Field>
      <Field name="Month">
        <DateInput mode="PICKER" value="2024-03-05" />
      </Field>
      <Field name="Date, wrong">
        <DateInput {...wrong} />
      </Field>
      <Field name="Date, disabled">
        <DateInput value="2024-03-05" showClearIcon disabled />
      </Field>

      <Field name="Search in a page">
        <Search placeholder="Search by name" aria-label="Search clients" />
      </Field>
      <Field name="Search, filled">
        <Search value="Equities" aria-label="Search orders" />
      </Field>
      <Field name="Search, rich placeholder">
        <Search
          aria-label="Search your portfolio"
          customPlaceholder={
            <>
              Search in <b>My portfolio</b>
            </>
          }
        />
      </Field>
      <Field name="Search, disabled">
        <Search value="Equities" aria-label="Search funds" disabled />
      </Field>
      <Field name="Search in a header">
        <Search variant="header" aria-label="Search help" />
      </Field>
      <Field name="Search in a header, filled">
        <Search variant="header" value="Passport" aria-label="Search settings" />
      </Field>

      <Field name="Feedback">
        <InlineFeedBack message="Transactions are verified on this phone" />
        <InlineFeedBack message="You receive verification messages" variant="success" />
        <InlineFeedBack message="The device is not registered" variant="error" />
      </Field>
      {(['warning', 'info', 'error'] as const).map((variant) => (
        <Field key={variant} name={`Note, ${variant}`}>
          <ToolTip variant={variant} content="Your password has expired. Please choose a new one." />
        </Field>
      ))}
      <Field name="Amounts">
        {(['green', 'grey', 'black'] as const).map((color) => (
          <AmountWithCurrency
            key={color}
            aria-label={`Amount in ${color}`}
            prefix={color === 'green' ? '+' : '-'}
            currencyCode="SGD"
            amount="12,345.60"
            currencyColor={color}
            amountColor={color}
            amountSize={color === 'black' ? 'primary' : 'secondary'}
          />
        ))}
      </Field>
    </div>
  );
}

/**
 * Takes value out of the props as the starting text and hands the rest on. Partial lets a sample
 * leave out props that SearchBar requires, because value and onChange are supplied here. A sample
 * without a value starts with an empty string, so the bar is controlled from the first render.
 */
function Search({ value = '', ...others }: Partial<SearchBarProps>) {
  // The prop is read on the first render only; a later change of value would not reach the bar.
  const [text, setText] = useState(value);
  // The spread comes first so that the local value and onChange win; an onChange passed by a
  // sample would be dropped. Deleting the last letter of "Equities" sends "Equitie" through
  // setText, and the next render hands it back to the bar.
  return <SearchBar {...others} value={text} onChange={(event) => setText(event.target.value)} />;
}
