import { createContext, useContext } from 'react';
import type { EntryVariant, Orientation } from './choiceProps';
import type { MemberRef } from './useGroupMembers';

export interface RadioGroupContextValue {
  name: string;
  value: string | undefined;
  disabled: boolean;
  required: boolean;
  orientation: Orientation;
  entryVariant: EntryVariant;
  /** The one radio button that the Tab key reaches. */
  tabStop: string | undefined;
  onValueChange: (value: string) => void;
  registerRadio: (value: string, ref: MemberRef) => void;
  unregisterRadio: (value: string) => void;
  getRadioValues: () => string[];
  getRadioRef: (value: string) => MemberRef | undefined;
}

export const RadioGroupContext = createContext<RadioGroupContextValue | undefined>(undefined);

/** The group around a radio button, if there is one. */
export function useRadioGroup(): RadioGroupContextValue | undefined {
  return useContext(RadioGroupContext);
}
