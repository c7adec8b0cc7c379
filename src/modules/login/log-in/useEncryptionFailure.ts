import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { RsaNotFetchedError } from '@/services/crypto/RsaEncryptUtils';
import { useIsOpen } from '@/services/session/useIsOpen';

/** Tells why a password was not encrypted: by the page's own dialog, unless the connection was at fault. */
export function useEncryptionFailure(showOwnError: () => void) {
  const { showPoorInternetError } = usePoorInternetError();
  const isOpen = useIsOpen();
  return (failure: unknown): void => {
    if (!isOpen()) return;
    if (failure instanceof RsaNotFetchedError) showPoorInternetError();
    else showOwnError();
  };
}
