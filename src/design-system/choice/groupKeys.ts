/*
 * Hands a key event to the shared keyboard handler, which is set up anew for each event from the
 * given group state, so nothing is kept between key presses.
 */
import type { KeyboardEvent } from 'react';
import { createKeyboardNavigationHandler } from '../keyboard/createKeyboardNavigationHandler';
import type { Orientation } from './choiceProps';
import type { GroupMember } from './useGroupMembers';

const GROUP_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'Home', 'End'];

interface GroupMove {
  members: GroupMember[];
  /**
   * A position in `members`, so both must come from the same reading of the group.
   */
  currentIndex: number;
  orientation: Orientation;
  loop: boolean;
  onMove: (member: GroupMember) => void;
}

/** Moves through a group's members with the arrow keys, Home and End. */
export function moveInGroup(event: KeyboardEvent, move: GroupMove): void {
  const { members, currentIndex, orientation, loop, onMove } = move;
  createKeyboardNavigationHandler(
    members,
    currentIndex,
    { direction: orientation, wrap: loop, enabledKeys: GROUP_KEYS },
    { onFocusChange: onMove },
  )(event);
}
