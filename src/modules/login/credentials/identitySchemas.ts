import { z } from 'zod';
import { findDateOfBirthFault } from './dateOfBirth';

const CIF_MAX_LENGTH = 15;

/** Whom the log-in knows may have chosen his user name when 6 characters were enough. */
export const KNOWN_USERNAME_LENGTH = { min: 6, max: 16 };

interface CommonMessages {
  requiredField: string;
  cifNumberInvalid: string;
}

export interface SignupMessages extends CommonMessages {
  documentIdMinLength: string;
  dateFormat: string;
  dateOfBirthFuture: string;
  dateOfBirthOutOfRange: string;
}

export interface ForgotPasswordMessages extends CommonMessages {
  usernameLengthError: string;
}

const filled = (message: string) => z.string(message).min(1, message);

const cif = ({ requiredField, cifNumberInvalid }: CommonMessages) =>
  filled(requiredField)
    .max(CIF_MAX_LENGTH, `CIF must not exceed ${CIF_MAX_LENGTH} characters`)
    .regex(/^\d+$/, cifNumberInvalid);

/** By what somebody proves who he is when he signs up or has forgotten his user name. */
export function signupFormSchema(messages: SignupMessages) {
  return z.object({
    investment: filled(messages.requiredField),
    cif: cif(messages),
    documentId: z.string(messages.requiredField).min(5, messages.documentIdMinLength),
    lastName: z.string(messages.requiredField).min(2, 'Last Name must be at least 2 characters'),
    dateOfBirth: filled(messages.dateFormat).superRefine((text, { addIssue }) => {
      const fault = findDateOfBirthFault(text);
      if (fault) addIssue(messages[fault]);
    }),
    countryOfBirth: filled(messages.requiredField),
  });
}

export type SignupValues = z.infer<ReturnType<typeof signupFormSchema>>;

/** By what a client proves who he is when he has forgotten his password. */
export function forgotPasswordFormSchema({ usernameLengthError, ...messages }: ForgotPasswordMessages) {
  return z.object({
    username: filled(messages.requiredField)
      .min(KNOWN_USERNAME_LENGTH.min, usernameLengthError)
      .max(KNOWN_USERNAME_LENGTH.max, usernameLengthError),
    cif: cif(messages),
    investment: filled(messages.requiredField),
  });
}

export type ForgotPasswordValues = z.infer<ReturnType<typeof forgotPasswordFormSchema>>;
