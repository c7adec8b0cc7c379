/*
 * Draws a form element around fields whose values live in a store, and tells screen readers how a
 * submission went. The instance, the caller's or the form's own, goes down to the items through
 * the context. On submit the store decides by its last validation and calls back either `finish`
 * or `fail`, which announce the outcome and pass it to the caller's handlers.
 */
import { type FormEvent, type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScreenReaderAnnouncer } from '../announcer/ScreenReaderAnnouncer';
import { useBriefAnnouncement } from '../choice/useBriefAnnouncement';
import { FormItemLegacy } from './FormItemLegacy';
import { FormLegacyContext } from './FormLegacyContext';
import type { FormLegacyCallbacks, FormLegacyInstance, FormLegacyValues } from './FormLegacyStore';
import { useFormLegacy, useFormLegacyStatus } from './useFormLegacy';

export interface FormLegacyProps extends FormLegacyCallbacks {
  /** The screen's own instance; without it the form makes one from `initialValues`. */
  form?: FormLegacyInstance;
  initialValues?: FormLegacyValues;
  children?: ReactNode;
  'aria-label'?: string;
  'aria-labelledby'?: string;
  'aria-describedby'?: string;
  enableAnnouncements?: boolean;
  announcementPriority?: 'polite' | 'assertive';
  submitSuccessAnnouncementText?: string;
  submitErrorAnnouncementText?: string;
  validatingAnnouncementText?: string;
}

/** The form element of screens that keep their fields in a `FormLegacyStore`. */
export const FormLegacy = Object.assign(Form, {
  useForm: useFormLegacy,
  useFormStatus: useFormLegacyStatus,
  Item: FormItemLegacy,
});

/**
 * A function declaration, so that Object.assign above can use it before this line is reached.
 */
function Form({
  form: givenForm,
  initialValues,
  children,
  onFinish,
  onFailed,
  enableAnnouncements = true,
  announcementPriority = 'polite',
  submitSuccessAnnouncementText = 'Form submitted successfully',
  submitErrorAnnouncementText,
  validatingAnnouncementText,
  ...ariaAttributes
}: FormLegacyProps) {
  // Made even when the caller gives a form, since hooks must run at each drawing.
  const [ownForm] = useFormLegacy(initialValues);
  const form = givenForm ?? ownForm;

  const [announcement, setAnnouncement] = useBriefAnnouncement();
  const announce = (message: string) => {
    if (enableAnnouncements) setAnnouncement(message);
  };

  const finish = useEffectEvent(async (values: FormLegacyValues) => {
    // A rejection skips the announcement and goes on to the store's submit, which logs it.
    await onFinish?.(values);
    announce(submitSuccessAnnouncementText);
  });
  const fail = useEffectEvent<NonNullable<typeof onFailed>>((errors) => {
    const count = Object.keys(errors).length;
    announce(
      submitErrorAnnouncementText ??
        `Form submission failed with ${count} ${count === 1 ? 'error' : 'errors'}`,
    );
    onFailed?.(errors);
  });
  useEffect(() => {
    // Effect events read the newest props, so the callbacks are set once for each form and not at
    // each drawing.
    form.setCallback({ onFinish: (values) => finish(values), onFailed: (errors) => fail(errors) });
  }, [form]);

  const submit = (event: FormEvent) => {
    // Keeps the browser from sending the form itself and loading a page.
    event.preventDefault();
    if (validatingAnnouncementText) announce(validatingAnnouncementText);
    form.submit();
  };

  return (
    <FormLegacyContext value={form}>
      <form {...ariaAttributes} onSubmit={submit}>
        {children}
      </form>
      <ScreenReaderAnnouncer message={announcement} priority={announcementPriority} />
    </FormLegacyContext>
  );
}
