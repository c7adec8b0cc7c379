/*
 * Builds the form part of a record from tables of rows, one table for each layout. A row says for
 * which events it holds and which fields it copies from the event's data; the results of all rows
 * that hold are merged into one form. The default layout adds the list of filled form fields, and
 * the CEDDL layout repeats the last accessed field under a second name. To record a further field,
 * extend a row or add one.
 */
import { Events, FORM_SPECIFIC_EVENTS, POPUP_NAME_SPECIFIC_EVENTS } from '../AnalyticsConstants';
import { type Fields, pick, pickFilled, toRecords } from '../fields';
import type { Builder, TrackedEvent } from './TrackedEvent';

interface FormRow {
  /** The events that the row holds for; without it the event must name a form and its step. */
  events?: readonly string[];
  /**
   * Copied by pick without the test for being filled, unlike the next list.
   */
  fields?: readonly string[];
  /** Written only when they are filled. */
  filled?: readonly string[];
}

const ABANDONMENT = [Events.FORM_ABANDONMENT, Events.FORM_ABANDON];
const FORM_NAMES = ['formName', 'formStepName', 'formPlatform', 'formType'];
const POPUP_NAMES = ['popupName', 'modalName'];

const DEFAULT_ROWS: readonly FormRow[] = [
  { fields: FORM_NAMES, filled: ['formStepInfo', 'flowType'] },
  { events: FORM_SPECIFIC_EVENTS, filled: ['refNum'] },
  { events: [Events.FORM_SUBMIT, Events.PURCHASE], fields: ['appStatus'], filled: ['transactionStatus'] },
  { events: ABANDONMENT, fields: ['formLastAccessedField'] },
  { events: [Events.FORM_DOWNLOAD], fields: ['download'] },
  { events: POPUP_NAME_SPECIFIC_EVENTS, filled: POPUP_NAMES },
];

const CEDDL_ROWS: readonly FormRow[] = [
  { fields: FORM_NAMES, filled: ['formStepInfo'] },
  { events: ABANDONMENT, fields: ['formLastAccessedField'] },
  { events: [Events.FORM_DOWNLOAD], fields: ['download'] },
  { events: [Events.POPUP_VIEWED, Events.CTA_CLICK, Events.MODAL_VIEWED], filled: POPUP_NAMES },
];

function readForm(rows: readonly FormRow[], { eventName, data }: TrackedEvent): Fields {
  // Both names are needed for a row without events. Rows with events don't ask for them, so an
  // abandonment can tell its last field though the form has no name.
  const isNamed = Boolean(data.formName && data.formStepName);
  // Several rows can hold at once: a submit with both names takes the first row and the row of
  // appStatus, and their fields add up.
  const holding = rows.filter(({ events }) => (events ? events.includes(eventName) : isNamed));
  return Object.assign(
    {},
    ...holding.map(({ fields = [], filled = [] }) => ({
      ...pick(data, fields),
      ...pickFilled(data, filled),
    })),
  );
}

/** A form of which nothing is known is left out. */
const withValues = (form: Fields): Fields | undefined =>
  Object.values(form).some((value) => value !== undefined) ? { form } : undefined;

/** The fields that have a value, which is kept as it is. */
const readFormFields = (list: unknown): Fields[] =>
  toRecords(list)
    .filter(({ formFieldValue }) => formFieldValue)
    .map((field) => pick(field, ['formFieldName', 'formFieldValue']));

export const setForm: Builder = (event) => {
  const { formFields } = event.data;
  // Tests the list before it is filtered. A list whose fields are all without a value gives an
  // empty formFields, which is not undefined, so the form is still recorded.
  const hasFormFields = Array.isArray(formFields) && formFields.length > 0;
  return withValues({
    ...readForm(DEFAULT_ROWS, event),
    ...(hasFormFields && { formFields: readFormFields(formFields) }),
  });
};

export const setFormUsingCEDDL: Builder = (event) => {
  const form = readForm(CEDDL_ROWS, event);
  // Asks for the key and not its value. The field is then written under both names,
  // formLastAccessedField and formLastFieldAccessed.
  const isAbandoned = 'formLastAccessedField' in form;
  return withValues({ ...form, ...(isAbandoned && { formLastFieldAccessed: form.formLastAccessedField }) });
};
