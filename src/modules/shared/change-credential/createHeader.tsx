import type { FormLayoutHeaderRecord } from '@/design-system/form-layout/formLayoutRecords';
import { SidebarBackButton } from '../frame/SidebarBackButton';
import { isChangeForced } from './isChangeForced';
import { ChangeCredentialCompleteType } from './records';
import { useChangeCredentialStore } from './useChangeCredentialStore';

/** Gives the change up. Whoever has to make it can't go on without it. */
export function leaveChange(): void {
  const { FORCE_BACK, BACK } = ChangeCredentialCompleteType;
  useChangeCredentialStore.getState().setCompleteChangeCredential(isChangeForced() ? FORCE_BACK : BACK);
}

/** The title and the way back, which is closed while a change is under way. */
export function createHeader(title: string, isClosed = false): FormLayoutHeaderRecord {
  const goBack = isClosed ? () => {} : leaveChange;
  return {
    label: '',
    title,
    leadingAction: goBack,
    customSidebarContent: <SidebarBackButton onClick={goBack} />,
  };
}
