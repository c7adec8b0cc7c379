import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { usePageLoad } from '../common/usePageLoad';
import { useServicingCall, useServicingChange } from '../common/useServicingCall';
import type { PublicationType } from './publications';

interface MceSettings {
  publicationTypes?: readonly PublicationType[];
}

export function useRetrieveMceSettings() {
  const { showErrorDialogFromError } = useApiErrorDialog();
  const { call } = useServicingCall<MceSettings>(
    SERVICING_BASE_PATH.MCE,
    SERVICING_API_PATHS.RETRIEVE_MCE_SETTINGS,
  );
  return usePageLoad<readonly PublicationType[]>(async (isWanted) => {
    const answer = await call();
    if (answer.isAccepted)
      return Array.isArray(answer.body?.publicationTypes) ? answer.body.publicationTypes : undefined;
    if (isWanted()) showErrorDialogFromError(answer.error);
    return undefined;
  });
}

export function useStoreMceSettings() {
  return {
    storeMceSettings: useServicingChange<MceSettings>(
      SERVICING_BASE_PATH.MCE,
      SERVICING_API_PATHS.STORE_MCE_SETTINGS,
    ),
  };
}
