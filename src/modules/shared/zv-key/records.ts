export const ZvKeyRegisterStep = {
  Entry: 0,
  WiFiReminder: 1,
  Result: 2,
  /** Has the flow ask for push notifications when it ends. */
  RequestNotificationPermission: 3,
  /** Verifies as soon as the flow opens, without a screen. */
  SilentVerify: 10,
  /** Registers right after a silent verification. */
  SilentRegister: 20,
} as const;
export type ZvKeyRegisterStep = (typeof ZvKeyRegisterStep)[keyof typeof ZvKeyRegisterStep];

/** What is still needed to bind the phone, as the back end says. */
export interface ZvKeyConfig {
  /** Whether the client has passed the verification before. */
  isZvKeyVerified: boolean;
  /** The flow starts with the first one; some others change what it does. */
  requiredSteps: readonly ZvKeyRegisterStep[];
}

export interface ZvKeyResult {
  isSuccess: boolean;
  title: string;
  content: string;
  ctas: readonly { label: string; onClick: () => void }[];
}

/** One run of the flow, as its screens and calls steer it. */
export interface ZvKeyRun {
  config: ZvKeyConfig;
  setIsLoading: (isLoading: boolean) => void;
  showResult: (result: ZvKeyResult) => void;
  changeStep: (step: ZvKeyRegisterStep) => void;
  completeFlow: () => void;
  /** One screen back, and from the first one out of the flow. */
  goBack: () => void;
  /** Cancels the run because of a failure, which its caller learns. */
  failFlow: (failure: unknown) => void;
}
