/** How the next prompts of a service end. */
export type PromptOutcome = 'succeed' | 'fail' | 'cancel';

/**
 * `window.hostControls`: what the stand-in for the phone app does next, and what the page has asked of it. A test may
 * put some of these on the page before it loads; the rest takes its usual value.
 */
export interface HostControls {
  biometric: PromptOutcome;
  softToken: PromptOutcome;
  /** "fail" ends the session at the next keep-alive. */
  keepAlive: 'succeed' | 'fail';
  /** What was typed on the secure keyboard. */
  typedPassword: string;
  /** Answers by "service.method" that take the place of the usual ones. */
  answers: Record<string, unknown>;
  /** Rejections by "service.method". */
  rejections: Record<string, unknown>;
  /** Every call that the page made, oldest first. */
  calls: { service: string; method: string; args: unknown[] }[];
  /** Every event on the shared bus, whoever sent it. */
  events: { eventType: string; payload: unknown[] }[];
}

declare global {
  interface Window {
    hostControls?: Partial<HostControls>;
  }
}

export function installHostControls(): HostControls {
  const controls: HostControls = {
    biometric: 'succeed',
    softToken: 'succeed',
    keepAlive: 'succeed',
    typedPassword: 'Password1',
    answers: {},
    rejections: {},
    calls: [],
    events: [],
    ...window.hostControls,
  };
  window.hostControls = controls;
  return controls;
}
