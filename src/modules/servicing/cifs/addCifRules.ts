import { ApiErrorCode } from '../common/apiErrors';

export const CIF_NUMBER_MAX_LENGTH = 20;

/** The booking centres: the codes that the back end takes, and the keys of their names. */
export const BOOKING_CENTRES = [
  { id: 'SN', name: 'Singapore' },
  { id: 'HK', name: 'HongKong' },
  { id: 'JE', name: 'Jersey' },
];

/** The key of what is wrong with a CIF number. */
export function findCifNumberFault(text: string): string | undefined {
  if (!text) return 'cifNumberRequired';
  return /^\d+$/.test(text) ? undefined : 'cifNumberInvalid';
}

const addCifErrorTexts = new Map<string, { title: string; message: string }>([
  [ApiErrorCode.ERR_ADD_CIF_DUPLICATE, { title: 'addCifDuplicateTitle', message: 'addCifDuplicateMessage' }],
  [ApiErrorCode.ERR_ADD_CIF_FULL, { title: 'addCifFullTitle', message: 'addCifFullMessage' }],
]);

export function getAddCifErrorText(code: string) {
  return addCifErrorTexts.get(code) ?? { title: 'addCifFailTitle', message: 'addCifFailMessage' };
}
