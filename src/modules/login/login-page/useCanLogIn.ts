import { useEffect, useState, useSyncExternalStore } from 'react';
import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useDxaFormConfiguration } from '../credentials/useDxaFormConfiguration';
import { isBankId } from './bankId';
import { useIsRemembered } from './useIsRemembered';

const DELAY = 180;

/** Whether what has been typed can be sent. It becomes true when the client pauses, and false at once. */
export function useCanLogIn(form: FormLegacyInstance): boolean {
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const isRemembered = useIsRemembered();
  const { validateUserIdByRules, validatePasswordByValidator } = useDxaFormConfiguration();
  const userId = useFormText(form, 'userId');
  const password = useFormText(form, 'password');

  const isUserKnown = isRemembered || (isRMUser ? isBankId(userId) : validateUserIdByRules(userId));
  const isComplete = isUserKnown && password !== '' && validatePasswordByValidator(password);

  const [isReady, setIsReady] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every key begins the wait anew
  useEffect(() => {
    if (!isComplete) {
      setIsReady(false);
      return;
    }
    const timer = setTimeout(() => setIsReady(true), DELAY);
    return () => clearTimeout(timer);
  }, [isComplete, userId, password]);
  return isReady && isComplete;
}

function useFormText(form: FormLegacyInstance, name: string): string {
  return useSyncExternalStore(form.subscribe, () => String(form.getFieldValue(name) ?? ''));
}
