import { useState } from 'react';
import { TrashIcon } from '../artwork/inboxIcons';
import { Toast } from './Toast';
import { useListTexts } from './useListTexts';

/** Confirms a deletion; hidden while `count` is 0. */
export function DeleteToast({ count }: { count: number }) {
  const t = useListTexts();
  // The words stay until they have faded.
  const [told, setTold] = useState(count);
  if (count > 0 && count !== told) setTold(count);
  const content = told > 0 && (
    <>
      <TrashIcon aria-hidden />
      {t(told > 1 ? 'deleteFeedbackPlural' : 'deleteFeedback')}
    </>
  );
  return <Toast content={content} hidden={count === 0} onFaded={() => setTold(0)} />;
}
