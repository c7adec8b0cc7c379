/**
 * What a new password may hold. The log-in takes the same, so that whoever may set a password can log in with it. When
 * these limits get narrower one day, the log-in keeps the old ones: passwords that were set under them stay valid.
 */
export const PASSWORD_LIMITS = {
  min: 12,
  max: 20,
  specialCharacters: '(!@#$%^&*+=},./|~`\\;:{"?<>\')',
} as const;
