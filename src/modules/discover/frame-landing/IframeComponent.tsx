import { memo, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { OutsideFrame } from '@/design-system/frame/OutsideFrame';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { NoInternet } from '../common/NoInternet';
import { useDiscoverPageAddress } from '../common/useDiscoverPageAddress';
import { useIsOnline } from '../common/useIsOnline';
import { frameMessageSchema, MethodType } from './frameMessages';
import styles from './IframeComponent.module.css';
import { IframeSkeleton } from './IframeSkeleton';

/** The market's page of products. It loads anew whenever the connection returns. */
export const IframeComponent = memo(function IframeComponent() {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  return (
    <div className={styles.discoverIframe}>
      {isOnline ? <DiscoverPage /> : <NoInternet message={t('pages.landing.no-internet')} />}
    </div>
  );
});

function DiscoverPage() {
  const address = useDiscoverPageAddress();
  const { goto } = useRouterDirection(useNavigate());
  const emit = useEmitEvent();
  const [isLoading, setIsLoading] = useState(true);
  const [isNavBarHidden, setIsNavBarHidden] = useState(false);

  // The bar also returns when the page that hid it goes.
  useEffect(() => {
    if (!isNavBarHidden) return;
    emit(AppEvent.hideBottomBar);
    emit(AppEvent.hideLogout);
    return () => {
      emit(AppEvent.showBottomBar);
      emit(AppEvent.showLogout);
    };
  }, [isNavBarHidden, emit]);

  const receive = (event: MessageEvent<unknown>) => {
    const message = frameMessageSchema.safeParse(event.data).data;
    if (message?.type === MethodType.ROUTER_GO_TO) {
      goto({ pathname: message.data.pathname, module: message.data.module ?? undefined });
    } else if (message) {
      setIsNavBarHidden(message.type === MethodType.HIDDEN_NAV_BAR);
    }
  };

  return (
    <>
      {isLoading && <IframeSkeleton />}
      <OutsideFrame
        id="discoverInternalIframe"
        title="Discover Page"
        address={address}
        onMessage={receive}
        onLoad={() => setIsLoading(false)}
        onError={() => setIsLoading(false)}
      />
    </>
  );
}
