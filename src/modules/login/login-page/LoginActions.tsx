import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { useIsRmWebUser } from '../platform/useIsRmWebUser';
import { FooterAction, type FooterActionProps } from './FooterAction';
import { useCanLogIn } from './useCanLogIn';

export interface LoginActionsProps extends Omit<FooterActionProps, 'loginButtonDisabled'> {
  form: FormLegacyInstance;
}

/** The buttons, apart from the page, so that typing redraws no more than it has to. */
export function LoginActions({ form, ...actions }: LoginActionsProps) {
  const isRmWebUser = useIsRmWebUser();
  const canLogIn = useCanLogIn(form);
  return <FooterAction loginButtonDisabled={!isRmWebUser && !canLogIn} {...actions} />;
}
