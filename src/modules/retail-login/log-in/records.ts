export const LoginType = { USERNAME: 'username', BIOMETRIC: 'biometric', PASSCODE: 'passcode' } as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

/** The message with which a step ends the attempt, after its own dialog or the client's refusal. */
const LoginProcessError = { block: 'block' } as const;

export const blocked = (): Error => new Error(LoginProcessError.block);
