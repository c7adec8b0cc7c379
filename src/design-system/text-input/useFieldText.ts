import { type Dispatch, type SetStateAction, useState } from 'react';

/** A field's text: what was entered last, or the owner's `value` whenever that changes. */
export function useFieldText(value: string): [string, Dispatch<SetStateAction<string>>] {
  const [text, setText] = useState(value);
  const [followed, setFollowed] = useState(value);
  if (value !== followed) {
    setFollowed(value);
    setText(value);
  }
  return [text, setText];
}
