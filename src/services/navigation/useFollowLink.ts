import { useNavigate } from 'react-router';
import { type NavigationOptions, useRouterDirection } from './useRouterDirection';

/** Follows the link of a record; without one the client stays where he is. */
export function useFollowLink() {
  const { goto } = useRouterDirection(useNavigate());
  return (link: string | null | undefined, options?: NavigationOptions): void => {
    if (link) goto(link, options);
  };
}
