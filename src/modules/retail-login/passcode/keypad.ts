/*
 * Describes the keypad as data: twelve keys with their icons and colours, and the length of the
 * passcode. The form draws the keys in the order of the list and decides by the type of a key what
 * a press does.
 */
import type { ComponentType } from 'react';
import { Backspace } from '@/icons/Backspace';
import { FaceIDBigRadius } from '@/icons/FaceIDBigRadius';
import type { IconProps } from '@/icons/IconProps';
import { NumberEight } from '@/icons/NumberEight';
import { NumberFive } from '@/icons/NumberFive';
import { NumberFour } from '@/icons/NumberFour';
import { NumberNine } from '@/icons/NumberNine';
import { NumberOne } from '@/icons/NumberOne';
import { NumberSeven } from '@/icons/NumberSeven';
import { NumberSix } from '@/icons/NumberSix';
import { NumberThree } from '@/icons/NumberThree';
import { NumberTwo } from '@/icons/NumberTwo';
import { NumberZero } from '@/icons/NumberZero';

/**
 * Sets both the number of dots and the digit at which the form logs in, so the two cannot drift
 * apart.
 */
export const PIN_LENGTH = 6;
/**
 * Gives 'pin-1' to 'pin-6', stable keys for the dots.
 */
export const PIN_ITEMS = Array.from({ length: PIN_LENGTH }, (_, place) => `pin-${place + 1}`);

/**
 * The constant and the type below share one name, so a single import serves for both.
 */
export const KeypadItemType = { NUMBER: 'number', BIOMETRIC: 'biometric', BACKSPACE: 'backspace' } as const;
type KeypadItemType = (typeof KeypadItemType)[keyof typeof KeypadItemType];

export const KEYPAD_ICON_COLOR = '#191919';
const KEYPAD_BG_COLOR = '#FAFAFA';
const KEYPAD_BG_COLOR_ACTION = 'transparent';

export interface KeypadItem {
  /** Also its name for assistive technology. */
  key: string;
  /**
   * For a digit, the character that is added to the passcode. For an action it repeats the type
   * and is not added.
   */
  value: string;
  type: KeypadItemType;
  icon: ComponentType<IconProps>;
  actionBgColor: string;
}

/**
 * The digit 7 gets the key 'number7' and the value '7'. The value is text, so that adding it to
 * the passcode joins and does not sum.
 */
const digit = (value: number, icon: KeypadItem['icon']): KeypadItem => ({
  key: `number${value}`,
  value: String(value),
  type: KeypadItemType.NUMBER,
  icon,
  actionBgColor: KEYPAD_BG_COLOR,
});

const action = (type: KeypadItemType, icon: KeypadItem['icon']): KeypadItem => ({
  key: type,
  value: type,
  type,
  icon,
  actionBgColor: KEYPAD_BG_COLOR_ACTION,
});

/** In reading order, three to a row. */
export const KEYPAD_CONFIG: readonly KeypadItem[] = [
  digit(1, NumberOne),
  digit(2, NumberTwo),
  digit(3, NumberThree),
  digit(4, NumberFour),
  digit(5, NumberFive),
  digit(6, NumberSix),
  digit(7, NumberSeven),
  digit(8, NumberEight),
  digit(9, NumberNine),
  action(KeypadItemType.BIOMETRIC, FaceIDBigRadius),
  digit(0, NumberZero),
  action(KeypadItemType.BACKSPACE, Backspace),
];
