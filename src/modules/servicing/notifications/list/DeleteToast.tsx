import { TrashIcon } from '../artwork/inboxIcons';
import { Toast } from './Toast';
import { useListTexts } from './useListTexts';

/** Confirms a deletion; hidden while `count` is 0. */
export function DeleteToast({ count }: { count: number }) {
  const t = useListTexts();
  const content = count > 0 && (
    <>
      <TrashIcon aria-hidden />
      {t(count > 1 ? 'deleteFeedbackPlural' : 'deleteFeedback')}
    </>
  );
  return <Toast content={content} hidden={count === 0} />;
}
