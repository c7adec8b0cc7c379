import { create } from 'zustand';
import type { RestError, SecondFactorProof } from '@/services/http/records';
import { onSessionEnd } from '@/services/session/sessionNumber';
import { isFields } from '@/services/unknownValues';
import {
  MfaCodeType,
  MfaFormType,
  type MfaMeta,
  readVerificationConfig,
  type VerificationConfig,
} from './records';

/** The two ends of a promise, so that only the first call of either counts. */
interface PromptCallbacks {
  onSuccess: (answer: SecondFactorProof) => void;
  /** Without a value: the prompt was cancelled. */
  onError: (reason?: unknown) => void;
}

interface PromptOptions {
  formType: MfaFormType;
  codeType?: MfaCodeType;
  meta?: MfaMeta;
  verificationConfig: VerificationConfig;
}

interface Prompt extends Required<Omit<PromptOptions, 'meta'>>, PromptCallbacks {
  visible: boolean;
  meta: MfaMeta | undefined;
  /** The latest refusal that the client has to hear of. */
  verificationError: RestError | undefined;
  /** The answer with which the refused call is being repeated. */
  handedOver: SecondFactorProof | undefined;
  /** The code entered, from its last character until it is handed over or refused. */
  pin: string;
  loading: boolean;
  formStatus: 'none' | 'error';
  errMessage: string | undefined;
}

interface MultiFactorFormState extends Prompt {
  /** Another number for each chance to enter a code: what was begun under an older one is dropped. */
  attempt: number;
  /** Shows the form. A prompt that it still showed fails as cancelled. */
  open: (options: PromptOptions, callbacks: PromptCallbacks) => void;
  /** Hides the form. A prompt without an answer fails as cancelled. */
  close: () => void;
  /** Answers a step-up; the form waits for `close` or for the refusal of the repeated call. */
  verification: (answer: SecondFactorProof) => void;
  /** Answers any other prompt, and closes. */
  complete: (answer: SecondFactorProof) => void;
  /**
   * Asks for the code that a refused call needs. When the form is open already, it shows why another one is needed; the
   * prompt before, if nobody has answered it, fails as cancelled.
   */
  verificationForbidden: (refusal: { error: RestError }, callbacks: PromptCallbacks) => void;
  /** Empties the boxes for another code; with an error the client hears why. */
  startAgain: (error?: RestError) => void;
  /** Takes over what the back end said when it sent a new code. */
  updateMeta: (meta: MfaMeta) => void;
  setPin: (pin: string) => void;
  setLoading: (loading: boolean) => void;
  /** Marks the boxes as wrong. */
  setErrMessage: (errMessage: string | undefined) => void;
  resetErrMessage: () => void;
}

const CLOSED: Prompt = {
  visible: false,
  formType: MfaFormType.NONE,
  codeType: MfaCodeType.NONE,
  meta: undefined,
  verificationConfig: {},
  verificationError: undefined,
  handedOver: undefined,
  pin: '',
  loading: false,
  formStatus: 'none',
  errMessage: undefined,
  onSuccess: () => {},
  onError: () => {},
};

/** The one form for second factors, and the prompt that it shows. Nothing of it outlives the prompt. */
export const useMultiFactorFormStore = create<MultiFactorFormState>()((set, get) => {
  /** Puts the prompt in the place of the one before. */
  const replace = (prompt: Prompt) => {
    const { attempt, onError } = get();
    set({ ...prompt, attempt: attempt + 1 });
    onError();
  };

  return {
    ...CLOSED,
    attempt: 0,
    open: (options, callbacks) => replace({ ...CLOSED, ...options, ...callbacks, visible: true }),
    close: () => replace(CLOSED),
    verification: (answer) => {
      if (get().handedOver) return;
      set({ handedOver: answer, pin: '', loading: true });
      get().onSuccess(answer);
    },
    complete: (answer) => {
      get().onSuccess(answer);
      get().close();
    },
    verificationForbidden: ({ error }, callbacks) => {
      const { handedOver, meta, verificationConfig } = get();
      const isNew = isFields(error.meta) && Object.keys(error.meta).length > 0;
      // A refusal that says nothing new leaves the key in force: without it the next code would go out in clear.
      const keeps = handedOver && !isNew;
      replace({
        ...CLOSED,
        ...callbacks,
        visible: true,
        formType: MfaFormType.GET_MFA_CODE,
        codeType: error.code as MfaCodeType,
        meta: keeps ? meta : error.meta,
        verificationConfig: keeps ? verificationConfig : readVerificationConfig(error.meta),
        verificationError: error.code === MfaCodeType.EAPI_OTP_REQUIRED ? undefined : error,
      });
    },
    startAgain: (verificationError) => {
      set({ attempt: get().attempt + 1, pin: '', loading: false, verificationError });
      get().resetErrMessage();
    },
    updateMeta: (news) => {
      const { meta, verificationConfig } = get();
      const { additionalField } = news;
      set({ meta: { ...meta, ...news } });
      if (isFields(additionalField)) {
        const merged = { ...verificationConfig.additionalField, ...additionalField };
        set({ verificationConfig: { ...verificationConfig, additionalField: merged } });
      }
    },
    setPin: (pin) => set({ pin }),
    setLoading: (loading) => set({ loading }),
    setErrMessage: (errMessage) => set({ formStatus: 'error', errMessage }),
    resetErrMessage: () => set({ formStatus: 'none', errMessage: undefined }),
  };
});

onSessionEnd(() => useMultiFactorFormStore.getState().close());
