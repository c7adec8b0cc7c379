import { useTranslation } from 'react-i18next';

/** One group of the communication hub's texts. */
export const useContactTexts = (group: string) =>
  useTranslation(undefined, { keyPrefix: `pages.communicationHub.${group}` }).t;
