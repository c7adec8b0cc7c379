import { useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';

/** Follows a link that the back end gave; where it gave none, nothing happens. */
export function useFollowLink() {
  const { goto } = useRouterDirection(useNavigate());
  return (link: string | undefined) => {
    if (link) goto(link);
  };
}
