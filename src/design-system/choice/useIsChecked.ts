import { type RefObject, useEffect, useState } from 'react';

/** Whether an input is ticked: as its owner says, else as the input itself keeps it. */
export function useIsChecked(
  inputRef: RefObject<HTMLInputElement | null>,
  checked: boolean | undefined,
  defaultChecked = false,
): boolean {
  const [ownChecked, setOwnChecked] = useState(defaultChecked);
  const isControlled = checked !== undefined;

  // A radio button is also cleared by another one of its name, of which only the page hears.
  useEffect(() => {
    if (isControlled) return;
    const readInput = () => setOwnChecked(inputRef.current?.checked ?? false);
    document.addEventListener('change', readInput);
    return () => document.removeEventListener('change', readInput);
  }, [isControlled, inputRef]);

  return checked ?? ownChecked;
}
