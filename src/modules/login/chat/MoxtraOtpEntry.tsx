import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { Navigate, useNavigate } from 'react-router';
import { useOverlayFocus } from '@/design-system/overlay/useOverlayFocus';
import { useOverlayRegistration } from '@/design-system/overlay/useOverlayRegistration';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useMoxtraSdk } from '@/services/bridge/useMoxtraSdk';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { OtpPageFrame } from '../one-time-password/OtpPageFrame';
import { findOtpFailure, LOST_CONNECTION } from '../one-time-password/otpFailure';
import { useOtpPage } from '../one-time-password/useOtpPage';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import { clearRelvoOtp } from './clearRelvoOtp';
import styles from './MoxtraOtpEntry.module.css';
import { useMoxtraOtp } from './useMoxtraOtp';
import { RELVO_LANDING_PATH } from './useRelvoMobile2FACheck';
import { useRelvoOtpDialogStore } from './useRelvoOtpDialogStore';

interface MoxtraOtpEntryProps {
  /** Lies over the application while the chat in a browser waits for a code; otherwise it is the page of a route. */
  controlledByStore?: boolean;
}

/** The page on which the client types the one-time password for what he confirmed in the chat. */
export function MoxtraOtpEntry({ controlledByStore = false }: MoxtraOtpEntryProps) {
  const i18n = useInitI18n(dxaLoginTexts);
  const isOpen = useRelvoOtpDialogStore((store) => store.isOpen);
  useClearingOnLeave();

  if (controlledByStore && !isOpen) return null;
  return (
    <I18nextProvider i18n={i18n}>
      {controlledByStore ? (
        <Layer onLeave={clearRelvoOtp}>
          <Entry onClose={clearRelvoOtp} />
        </Layer>
      ) : (
        <RoutePage />
      )}
    </I18nextProvider>
  );
}

/** Whoever leaves the page or his session has given up the transaction. */
function useClearingOnLeave(): void {
  const isOpen = useIsOpen();
  useEffect(
    () => () => {
      // In development React leaves and comes back at once.
      queueMicrotask(() => {
        if (!isOpen()) clearRelvoOtp();
      });
    },
    [isOpen],
  );
}

/** Inside the phone app the chat was hidden to show the page. */
function RoutePage() {
  const navigate = useNavigate();
  const { showChat } = useMoxtraSdk();
  // Judged when the page opens: a right code leads on by itself.
  const [isAsked] = useState(() => useDxaLoginStore.getState().relvoOtpContext !== null);
  const close = () => {
    clearRelvoOtp();
    navigate(RELVO_LANDING_PATH);
    showChat().catch((error) => console.error('[SDK Error] Moxtra SDK Error', describeFailure(error)));
  };
  return isAsked ? <Entry onClose={close} /> : <Navigate to={RELVO_LANDING_PATH} replace />;
}

function Layer({ onLeave, children }: { onLeave: () => void; children: ReactNode }) {
  const { t } = useTranslation();
  const layerRef = useRef<HTMLDivElement>(null);
  useOverlayRegistration(true, layerRef);
  useOverlayFocus({
    isOpen: true,
    isRendered: true,
    backdropRef: layerRef,
    panelRef: layerRef,
    onEscape: onLeave,
  });
  return (
    <div className={DXA_LOGIN_PREFIX_CLASS}>
      <div
        ref={layerRef}
        className={styles.layer}
        role="dialog"
        aria-modal="true"
        aria-label={t('pages.otp.title')}
        tabIndex={-1}
      >
        {children}
      </div>
    </div>
  );
}

function Entry({ onClose }: { onClose: () => void }) {
  const otpId = useDxaLoginStore(({ relvoOtpContext }) => relvoOtpContext?.otpId);
  return <CodeEntry key={otpId} onClose={onClose} />;
}

const NO_RECIPIENT = { maskedMobileNumber: '', maskedEmailId: '' };

function CodeEntry({ onClose }: { onClose: () => void }) {
  const page = useOtpPage();
  const context = useDxaLoginStore(({ relvoOtpContext }) => relvoOtpContext);
  const errorCode = useDxaLoginStore(({ relvoOtpErrorCode }) => relvoOtpErrorCode);
  const { askMoxtraOtp, isAsking } = useMoxtraOtp();
  const emit = useEmitEvent();
  const { showPoorInternetError } = usePoorInternetError();

  const showFailure = (code?: string): void => {
    if (code === LOST_CONNECTION) showPoorInternetError();
    const { dialog, message } = findOtpFailure(code);
    page.showFailure(dialog ? { dialog } : { message });
  };

  const showRefusal = useEffectEvent(showFailure);
  useEffect(() => {
    // Empty when the failure had no code; the client is told all the same.
    if (errorCode !== null) showRefusal(errorCode);
  }, [errorCode]);

  const complete = (code: string): void => {
    page.clearFailure();
    if (context) useDxaLoginStore.setState({ relvoOtpErrorCode: null, relvoOtpToken: code });
    else showFailure();
  };

  /** A page has one new code sent; an attempt that fails does not count. */
  const resend = async (): Promise<void> => {
    if (!context) return showFailure();
    useDxaLoginStore.setState({ relvoOtpErrorCode: null, relvoOtpToken: null });
    page.clearFailure();
    page.emptyBoxes();
    page.setCanResend(false);
    const { otpId, errorCode: refusal, ...sentTo } = await askMoxtraOtp(context);
    if (useDxaLoginStore.getState().relvoOtpContext !== context) return;

    if (otpId) {
      useDxaLoginStore.getState().setRelvoOtpContext({
        ...context,
        otpId,
        maskedMobileNumber: sentTo.maskedMobileNumber || context.maskedMobileNumber,
        maskedEmailId: sentTo.maskedEmailId || context.maskedEmailId,
      });
    } else {
      showFailure(refusal);
      page.setCanResend(true);
    }
  };

  return (
    <OtpPageFrame
      page={page}
      sentTo={context ?? NO_RECIPIENT}
      progressPercent={0}
      isLoading={isAsking}
      onComplete={complete}
      onResend={resend}
      onClose={onClose}
      onGiveUp={() => {
        clearRelvoOtp();
        emit(AppEvent.ForceRedirectLogin);
      }}
    />
  );
}
