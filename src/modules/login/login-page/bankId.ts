/** What relationship managers log in with. */
export const BANK_ID_LENGTH = 7;

export const digitsOnly = (text: string): string => text.replace(/\D/g, '');

export const isBankId = (text: string): boolean => new RegExp(`^\\d{1,${BANK_ID_LENGTH}}$`).test(text);
