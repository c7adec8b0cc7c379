import { convertUniversalToDeepLink } from './universalLink';

const operations = { convertUniversalToDeepLink };

export function useDeepLink() {
  return operations;
}
