/*
 * Keeps a form's values, errors and flags outside React, and checks the values by the rules that
 * fields register. A change writes the value, tells the listeners and starts a validation, or has
 * the running one look again. Submitting acts on the last finished result and starts no validation
 * itself. At most one run is current, marked by `#run`, so a run that a reset has dropped writes
 * nothing.
 */
import { describeFailure } from '@/services/logging/describeFailure';
import { type FormLegacyRule, findRuleErrors } from './formLegacyRules';

export type FormLegacyValues = Record<string, unknown>;
/**
 * A field is listed only with at least one message, so the number of keys is the number of wrong
 * fields.
 */
export type FormLegacyErrors = Record<string, string[]>;

export interface FormLegacyCallbacks {
  onFinish?: (values: FormLegacyValues) => unknown;
  onFailed?: (errors: FormLegacyErrors) => void;
}

export interface FormLegacyStatus {
  focused: boolean;
  /**
   * Starts as true and goes back to true whenever a value is set, so it tells something only
   * together with `validated`.
   */
  valid: boolean;
  validated: boolean;
  validating: boolean;
  errors: FormLegacyErrors;
  touched: Record<string, boolean>;
}

type StatusListener = (status: FormLegacyStatus) => void;

/** What screens hold of a form. */
export interface FormLegacyInstance {
  getFieldValue: (name: string) => unknown;
  getFieldsValue: () => FormLegacyValues;
  /** Settles after the validation that it starts. */
  setFieldValue: (name: string, value: unknown) => Promise<void>;
  setFieldsValue: (values: FormLegacyValues) => void;
  validateFields: () => Promise<void>;
  getFieldError: (name: string) => string[] | undefined;
  /** Empties the form; its fields keep their rules. */
  resetFields: () => void;
  /** Calls back with the values or the errors, once the form has been validated. */
  submit: () => void;
  getStatus: () => FormLegacyStatus;
  setCallback: (callback: FormLegacyCallbacks) => void;
  setFocused: (focused: boolean) => void;
  /** These two give a function that removes the listener. */
  subscribe: (listener: () => void) => () => void;
  subscribeStatus: (listener: StatusListener) => () => void;
  /** Gives a function that takes the field out of the form; its value stays. */
  registerField: (name: string, rules: readonly FormLegacyRule[]) => () => void;
}

interface ValidationRun {
  isAskedAgain: boolean;
  finished: Promise<void>;
}

/** Holds the values of a form and validates them by the rules of its fields. */
export class FormLegacyStore {
  focused = false;
  valid = true;
  validated = false;
  validating = false;
  store: FormLegacyValues;
  errors: FormLegacyErrors = {};
  touched: Record<string, boolean> = {};
  fieldEntities: Record<string, { rules: readonly FormLegacyRule[] }> = {};
  callback: FormLegacyCallbacks = {};
  subscribes = new Set<() => void>();
  statusSubscribes = new Set<StatusListener>();

  /** Rises with every change that a running validation may have missed. */
  #revision = 0;
  #run: ValidationRun | undefined;

  constructor(initialValues: FormLegacyValues = {}) {
    this.store = { ...initialValues };
  }

  /**
   * Each call gives a new object over the same store, so callers that compare instances, as
   * effects do, must hold on to one.
   */
  getForm(): FormLegacyInstance {
    return {
      getFieldValue: (name) => this.store[name],
      getFieldsValue: () => ({ ...this.store }),
      setFieldValue: (name, value) => this.setFieldValue(name, value),
      setFieldsValue: (values) => void this.setFieldsValue(values),
      validateFields: () => this.validateFields(),
      getFieldError: (name) => this.errors[name],
      resetFields: () => this.resetFields(),
      submit: () => void this.submit(),
      getStatus: () => this.getStatus(),
      setCallback: (callback) => {
        this.callback = callback;
      },
      setFocused: (focused) => {
        this.focused = focused;
        this.notifyStatus();
      },
      subscribe: (listener) => {
        this.subscribes.add(listener);
        return () => this.subscribes.delete(listener);
      },
      subscribeStatus: (listener) => {
        this.statusSubscribes.add(listener);
        listener(this.getStatus());
        return () => this.statusSubscribes.delete(listener);
      },
      registerField: (name, rules) => this.registerField(name, rules),
    };
  }

  getStatus(): FormLegacyStatus {
    const { focused, valid, validated, validating, errors, touched } = this;
    // Copies, because setFieldValue changes both maps in place, and a status already handed out
    // must not change with them.
    return { focused, valid, validated, validating, errors: { ...errors }, touched: { ...touched } };
  }

  setFieldValue(name: string, value: unknown): Promise<void> {
    // Setting an equal value isn't a change, so it doesn't make a running validation start over.
    if (!Object.is(this.store[name], value)) this.#revision++;
    this.valid = true;
    this.validated = false;
    delete this.errors[name];
    this.store[name] = value;
    this.touched[name] = true;
    this.notify();
    return this.validateFields();
  }

  async setFieldsValue(values: FormLegacyValues): Promise<void> {
    // Each value waits for the validation of the one before: with { user: 'Ann', code: '1' },
    // `code` still has its old value when the call returns.
    for (const [name, value] of Object.entries(values)) await this.setFieldValue(name, value);
  }

  /** Settles when the newest values have been validated; asked while it runs, it looks again at what has changed. */
  validateFields(): Promise<void> {
    if (this.#run) {
      this.#run.isAskedAgain = true;
      return this.#run.finished;
    }
    // The run must be current before #validate starts, which calls listeners ahead of its first
    // await; the resolved promise only fills the gap until then.
    const run: ValidationRun = { isAskedAgain: false, finished: Promise.resolve() };
    this.#run = run;
    run.finished = this.#validate(run);
    return run.finished;
  }

  async #validate(run: ValidationRun): Promise<void> {
    this.validating = true;
    this.notifyStatus();
    let errors: FormLegacyErrors;
    let revision: number;
    do {
      // Cleared before the pass, so that only requests made during it count. Say the pass starts
      // at revision 3 and a change makes it 4: the result may mix old and new values, so another
      // pass follows. A request with the revision still at 3 causes none.
      run.isAskedAgain = false;
      revision = this.#revision;
      errors = await this.#findErrors();
      // The form has been reset meanwhile.
      if (run !== this.#run) return;
    } while (run.isAskedAgain && revision !== this.#revision);

    this.#run = undefined;
    this.validating = false;
    this.validated = true;
    this.#setErrors(errors);
    this.notifyStatus();
  }

  async #findErrors(): Promise<FormLegacyErrors> {
    const errors: FormLegacyErrors = {};
    for (const [name, { rules }] of Object.entries(this.fieldEntities)) {
      const messages = await findRuleErrors(this.store[name], rules);
      if (messages.length > 0) errors[name] = messages;
    }
    return errors;
  }

  /** Only fields that are still there can make a form invalid. */
  #setErrors(errors: FormLegacyErrors): void {
    this.errors = Object.fromEntries(Object.entries(errors).filter(([name]) => name in this.fieldEntities));
    this.valid = Object.keys(this.errors).length === 0;
  }

  registerField(name: string, rules: readonly FormLegacyRule[]): () => void {
    const isNew = !(name in this.fieldEntities);
    const entity = { rules };
    this.fieldEntities[name] = entity;
    // Only a new name starts a check; rules replaced under a known name wait for the next
    // validation.
    if (isNew) {
      this.#revision++;
      if (this.validated || this.validating) void this.validateFields();
    }
    return () => {
      // A newer registration has taken over the name, so the field is no longer this function's to
      // remove.
      if (this.fieldEntities[name] !== entity) return;
      delete this.fieldEntities[name];
      // Drops the field's error and works out `valid` anew: if this was the only wrong field, the
      // form becomes valid without a validation.
      this.#setErrors(this.errors);
      this.notifyStatus();
    };
  }

  resetFields(): void {
    // A waiting #validate then finds that it isn't the current run and stops without writing its
    // errors.
    this.#run = undefined;
    this.validating = false;
    this.valid = true;
    this.validated = false;
    this.store = {};
    this.errors = {};
    this.touched = {};
    this.notify();
    this.notifyStatus();
  }

  async submit(): Promise<void> {
    // Until the newest values have a finished result, neither callback is called.
    if (!this.validated || this.validating) return;
    if (!this.valid) {
      this.callback.onFailed?.({ ...this.errors });
      return;
    }
    try {
      // The await brings a rejected promise to the catch as well as a plain throw.
      await this.callback.onFinish?.({ ...this.store });
    } catch (error) {
      console.error('A form could not be submitted:', describeFailure(error));
    }
  }

  notify(): void {
    for (const listener of this.subscribes) listener();
  }

  notifyStatus(): void {
    const status = this.getStatus();
    for (const listener of this.statusSubscribes) listener(status);
  }
}
