import { useNavigate } from 'react-router';
import { type NavigationOptions, useRouterDirection } from '@/services/navigation/useRouterDirection';

/** Follows the link of a record; without one the client stays where he is. */
export function useGoto() {
  const { goto } = useRouterDirection(useNavigate());
  return (link: string | undefined, options?: NavigationOptions) => {
    if (link) goto(link, options);
  };
}
