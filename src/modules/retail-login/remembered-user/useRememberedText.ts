import { useEffect, useEffectEvent, useState } from 'react';
import { useLoginStore } from '../stores/useLoginStore';

/** Something that the device keeps of its remembered user; empty while it is read, and when nobody is remembered. */
export function useRememberedText(read: () => Promise<string | undefined>): string {
  const returningCustomer = useLoginStore((state) => state.returningCustomer);
  const [text, setText] = useState('');
  const readText = useEffectEvent(read);

  useEffect(() => {
    if (!returningCustomer) return;
    let isWanted = true;
    void readText().then((found = '') => isWanted && setText(found));
    return () => {
      isWanted = false;
    };
  }, [returningCustomer]);

  return returningCustomer ? text : '';
}
