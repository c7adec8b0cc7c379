/*
 * Carries a group's settings, selection and callbacks to the check boxes beneath it, at any depth.
 */
import { createContext, useContext } from 'react';
import type { EntryVariant, Orientation } from './choiceProps';
import type { MemberRef } from './useGroupMembers';

export interface CheckboxGroupContextValue {
  name: string;
  value: readonly string[];
  disabled: boolean;
  required: boolean;
  orientation: Orientation;
  entryVariant: EntryVariant;
  /**
   * `checked` is the state after the change, so the group needn't work it out.
   */
  onValueChange: (value: string, checked: boolean) => void;
  registerCheckbox: (value: string, ref: MemberRef) => void;
  unregisterCheckbox: (value: string) => void;
  getCheckboxValues: () => string[];
  getCheckboxRef: (value: string) => MemberRef | undefined;
}

/**
 * Undefined as the default lets a box tell that it stands alone, where a dummy group would make it
 * look like a member.
 */
export const CheckboxGroupContext = createContext<CheckboxGroupContextValue | undefined>(undefined);

/** The group around a check box, if there is one. */
export function useCheckboxGroup(): CheckboxGroupContextValue | undefined {
  return useContext(CheckboxGroupContext);
}
