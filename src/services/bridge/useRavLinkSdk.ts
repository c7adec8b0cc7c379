import { getBridge } from './bridge';
import { requireOpenableAddress } from './openableAddress';

const ravLinkSdk = {
  /** Starts the live-bank session. */
  start({ ssoUrl }: { ssoUrl: string }): Promise<void> {
    const { ravLink } = getBridge();
    return ravLink.startRavLink({ ssoUrl: requireOpenableAddress(ssoUrl) });
  },
  quit: () => getBridge().ravLink.forceQuitRavLink(),
  checkPermission: (permission: 'CAMERA' | 'AUDIO_RECORD') => getBridge().ravLink.checkPermission(permission),
};

export const useRavLinkSdk = () => ravLinkSdk;
