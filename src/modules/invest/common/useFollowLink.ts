import { useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';

/** Goes where a record of the back end points; one without a link leads nowhere. */
export function useFollowLink(): (link: string | null | undefined) => void {
  const { goto } = useRouterDirection(useNavigate());
  return (link) => {
    if (link) goto(link);
  };
}
