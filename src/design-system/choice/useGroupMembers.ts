import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';

export type MemberRef = RefObject<HTMLInputElement | null>;

export interface GroupMember {
  value: string;
  element: HTMLInputElement;
}

/** The inputs that joined a group, by their value. */
export function useGroupMembers() {
  const [members, setMembers] = useState<ReadonlyMap<string, MemberRef>>(new Map());

  const register = useCallback((value: string, ref: MemberRef) => {
    setMembers((present) => new Map(present).set(value, ref));
  }, []);

  const unregister = useCallback((value: string) => {
    setMembers((present) => new Map([...present].filter(([other]) => other !== value)));
  }, []);

  return {
    register,
    unregister,
    getValues: () => [...members.keys()],
    getRef: (value: string) => members.get(value),
    /** The members that can be used, in the order of the page. */
    getEnabled: (): GroupMember[] =>
      [...members]
        .flatMap(([value, { current: element }]) =>
          element && !element.disabled ? [{ value, element }] : [],
        )
        .sort((a, b) =>
          a.element.compareDocumentPosition(b.element) & Node.DOCUMENT_POSITION_PRECEDING ? 1 : -1,
        ),
  };
}

/** Joins a group while mounted, and again when the input becomes usable or unusable. */
export function useGroupMembership(
  group: Pick<ReturnType<typeof useGroupMembers>, 'register' | 'unregister'> | undefined,
  value: string | undefined,
  inputRef: MemberRef,
  isDisabled: boolean,
): void {
  const { register, unregister } = group ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: the group reads from the input whether it is disabled
  useLayoutEffect(() => {
    if (value === undefined || !register || !unregister) return;
    register(value, inputRef);
    return () => unregister(value);
  }, [register, unregister, value, inputRef, isDisabled]);
}
