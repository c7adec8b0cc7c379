import type { MouseEvent } from 'react';
import { useBrowser } from '@/services/bridge/useBrowser';

/** Opens links inside HTML texts in a window of their own, so that none leads away from the application. */
export function useExternalLinkHandler() {
  const { open } = useBrowser();
  return {
    handleLinkClick: (event: MouseEvent<HTMLElement>): void => {
      event.preventDefault();
      event.stopPropagation();
      const address = event.target instanceof Element && event.target.closest('a')?.getAttribute('href');
      if (address) open(address);
    },
  };
}
