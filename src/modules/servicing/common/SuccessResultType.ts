/** Each value is also the group of the page's texts. */
export const SuccessResultType = {
  MANAGE_SUBSCRIPTIONS: 'manageSubscriptions',
  CHANGE_CREDENTIAL: 'changePassword',
  MANAGE_CIF_ADD: 'manageCif.addCifPage',
  MANAGE_CIF_REMOVE: 'manageCif.removeCif',
  MANAGE_ALERTS: 'manageAlerts',
  STATEMENT_LANGUAGE: 'statementLanguage',
  DEACTIVATE_BIOMETRIC_TOUCH: 'deactivateBiometricTouch',
  DEACTIVATE_BIOMETRIC_FACE: 'deactivateBiometricFace',
  SORVIK_CONNECT: 'sorvik.connect',
  SORVIK_DISCONNECT: 'sorvik.disconnect',
} as const;
/**
 * The union of the values, not of the keys: 'manageAlerts' fits, 'MANAGE_ALERTS' does not.
 * SuccessResult builds its translation prefix from it, so a new value needs texts under that name.
 */
export type SuccessResultType = (typeof SuccessResultType)[keyof typeof SuccessResultType];
