/*
 * Shows a dialog with two answers, both of which report to the parent through onAnswer. The parent
 * owns isOpen, so the dialog stays until the parent reacts.
 */
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { CoinBell } from '@/icons/CoinBell';
import { useBrowser } from '@/services/bridge/useBrowser';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';

interface PrivacyNoticeDialogProps {
  isOpen: boolean;
  /** Whatever the client answers, he has seen the notice. */
  onAnswer: () => void;
}

/** Tells that the privacy notice has changed, and leads to it. */
export function PrivacyNoticeDialog({ isOpen, onAnswer }: PrivacyNoticeDialogProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.privacy-notice' });
  const { open } = useBrowser();

  // Reports the answer before it opens the page, so the parent has heard of it whatever becomes of
  // the opening. The address is a translation and can therefore differ by language.
  const readMore = () => {
    onAnswer();
    open(t('action.read-more.link'));
  };

  return (
    <Dialog
      isOpen={isOpen}
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      icon={<CoinBell width={240} height={240} aria-hidden />}
      dialogAriaLabel={t('title')}
      title={t('title')}
      content={t('description')}
      actions={[
        { label: t('action.not-now'), type: 'overlaySecondary', onClick: onAnswer },
        { label: t('action.read-more.button'), type: 'lightPrimary', onClick: readMore },
      ]}
    />
  );
}
