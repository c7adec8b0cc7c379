import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { HeroPhoneCall } from '@/icons/HeroPhoneCall';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { atRoot } from '../../common/dialogPlacement';
import { useSubmission } from '../../common/useSubmission';
import { useChannelError } from '../useChannelError';
import { useContactTexts } from '../useContactTexts';
import { CallIllustration } from './CallIllustration';
import { Loader } from './Loader';
import { useIvrNumber } from './useIvrNumber';

/** Fetches the number that fits the client, and hands it to the phone's dialler. */
export function CallUsEntry() {
  const t = useContactTexts('contactUs.C2Call');
  const backLabel = useTranslation().t('pages.common.back');
  const { openExternal } = useBrowser();
  const { submit } = useSubmission();
  const { isLoading, getIvrNumberAPI } = useIvrNumber();
  const { reportFailure } = useChannelError('pages.communicationHub.contactUs.C2Call.genericError');
  const segment = useLegacyContextStore(({ context }) => context.segmentCode ?? '');
  const [number, setNumber] = useState('');
  const close = () => setNumber('');

  const prepareCall = () =>
    submit(async (isWanted) => {
      try {
        const found = await getIvrNumberAPI({
          screen: 'see',
          source: 'Floater',
          event: 'ClickedCall',
          segment,
        });
        if (isWanted()) setNumber(found);
      } catch (error) {
        if (isWanted()) reportFailure('The call was not placed:', error);
      }
    });

  const call = () => {
    close();
    if (number) openExternal(`tel:${number}`);
  };

  const icon = <HeroPhoneCall aria-hidden />;
  return (
    <>
      <EntryCard
        leftIcon={icon}
        title={t('title')}
        description={t('desc')}
        aria-busy={isLoading}
        customContent={isLoading && <Loader leftIcon={icon} />}
        onClick={prepareCall}
      />
      <Dialog
        {...atRoot}
        isOpen={number !== ''}
        icon={<CallIllustration aria-hidden />}
        title={t('illustrationTitle')}
        content={t('illustrationDesc')}
        actions={[{ label: t('ok'), type: 'overlayPrimary', onClick: call }]}
        showBack
        backAriaLabel={backLabel}
        enableKeyboardNavigation
        onBack={close}
        onClose={close}
      />
    </>
  );
}
