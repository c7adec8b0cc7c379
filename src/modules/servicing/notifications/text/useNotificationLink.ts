import { useNavigate } from 'react-router';
import { useBrowser } from '@/services/bridge/useBrowser';
import { isOutsideAddress } from '@/services/navigation/navigationTarget';
import { APP_SCHEME } from '@/services/navigation/universalLink';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';

/** Opens the address of a notice's link or button. What has no scheme is a path of the application. */
export function useNotificationLink(): (address: string) => void {
  const { goto } = useRouterDirection(useNavigate());
  const { open, openExternal } = useBrowser();
  return (given) => {
    const address = given.trim();
    if (/^(?:mailto|tel):/.test(address)) openExternal(address);
    else if (address.startsWith('https:')) open(address);
    else if (address.startsWith(APP_SCHEME) || isOutsideAddress(address)) goto(address);
    else goto(APP_SCHEME + address.replace(/^\/+/, ''));
  };
}
