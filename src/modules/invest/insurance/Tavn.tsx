import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getFrameOrigin } from '@/design-system/frame/frameAddress';
import { OutsideFrame } from '@/design-system/frame/OutsideFrame';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { L2PageWithHeader } from '@/modules/shared/communication/L2PageWithHeader';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import styles from './Tavn.module.css';
import { type TokenPair, useSsoMessage } from './useSsoMessage';
import { useTavn } from './useTavn';

const RENEWAL_MS = 5 * 60 * 1000;

interface TavnProps {
  /** Loads the partner's page only once there are tokens for it. */
  waitsForTokens?: boolean;
}

/** The insurance partner's portal, kept signed on for as long as the page is open. */
export function Tavn({ waitsForTokens = false }: TavnProps) {
  const address = useConfig().getConfigByKey(ModuleName.INVEST, 'tavnUrl');
  const { fetchToken, tokenError } = useTavn();
  const { handleTokenMessagePost, tokenMessageHandler, navigateMessageHandler } = useSsoMessage();
  const frame = useRef<HTMLIFrameElement>(null);
  const [tokens, setTokens] = useState<TokenPair>();

  const postTokens = (pair: TokenPair | undefined) => {
    const origin = getFrameOrigin(address);
    if (pair && origin) handleTokenMessagePost(frame.current, origin, pair);
  };

  const renew = useEffectEvent(async () => {
    const pair = tokenError ? undefined : await fetchToken();
    if (!pair) return;
    setTokens(pair);
    postTokens(pair);
  });
  useEffect(() => {
    void renew();
    const timer = setInterval(() => renew(), RENEWAL_MS);
    return () => clearInterval(timer);
  }, []);

  const handleMessage = (event: MessageEvent) => {
    if (!tokens) return;
    tokenMessageHandler(event, frame.current, tokens);
    navigateMessageHandler(event, frame.current);
  };

  if (tokenError) return <div className={styles.placeholder} />;
  if (waitsForTokens && !tokens) return <FullScreenLoading loading />;
  return (
    <L2PageWithHeader backLabel="">
      <div className={styles.portal}>
        <OutsideFrame
          ref={frame}
          id="insurance-frame"
          title="TAVN"
          address={address}
          onLoad={() => postTokens(tokens)}
          onMessage={handleMessage}
        />
      </div>
    </L2PageWithHeader>
  );
}
