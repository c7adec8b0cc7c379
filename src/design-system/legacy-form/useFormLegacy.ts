import { useEffect, useState } from 'react';
import {
  type FormLegacyCallbacks,
  type FormLegacyInstance,
  type FormLegacyStatus,
  FormLegacyStore,
  type FormLegacyValues,
} from './FormLegacyStore';

/** A form that lives as long as the calling component. Callbacks given here win over those of the form element. */
export function useFormLegacy(
  initialValues?: FormLegacyValues,
  callbacks?: FormLegacyCallbacks,
): [form: FormLegacyInstance] {
  const [form] = useState(() => new FormLegacyStore(initialValues).getForm());
  useEffect(() => {
    if (callbacks) form.setCallback(callbacks);
  });
  return [form];
}

/** The form's status; the caller redraws with each change of it. */
export function useFormLegacyStatus(form: FormLegacyInstance): FormLegacyStatus {
  const [status, setStatus] = useState(() => form.getStatus());
  useEffect(() => form.subscribeStatus(setStatus), [form]);
  return status;
}
