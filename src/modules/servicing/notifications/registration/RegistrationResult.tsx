import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSearchParams } from 'react-router';
import { exclamationAnimation } from '@/assets/animations/exclamation';
import { successTickAnimation } from '@/assets/animations/successTick';
import { ResultPage } from '../../common/ResultPage';
import { RegistrationSource, useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { getRegistrationResultState } from './registrationResultState';
import { useOnce } from './useOnce';
import { useRegistrationNavigation } from './useRegistrationNavigation';

/** How a registration ended; its button leads on with what began the journey. */
export function RegistrationResult() {
  const [query] = useSearchParams();
  const { goBack } = useNotificationNavigation();
  const { goToPostLoginHome, handleRelogin, popUpToSourcePage } = useRegistrationNavigation();
  // Kept, since the page is still in view when the source is forgotten.
  const [source] = useState(useCommunicationHubStore.getState().registrationSource);
  const isError = query.get('isError') === 'Y';
  const skipInbox = query.get('skipInbox') === 'Y';
  const state = getRegistrationResultState({ source, isError, skipInbox });
  const { t } = useTranslation(undefined, { keyPrefix: `pages.notification.registration-result.${state}` });

  const done = useOnce(() => {
    useCommunicationHubStore.getState().setRegistrationSource('');
    if (source === RegistrationSource.LOGIN) goToPostLoginHome();
    else if (source === RegistrationSource.SOFT_TOKEN_RELOGIN) handleRelogin();
    // A phone that was registered already came here in place of the introduction.
    else if (source === RegistrationSource.NOTIFICATION_HOME && !skipInbox) popUpToSourcePage();
    else goBack();
  });

  return (
    <ResultPage
      animation={isError ? exclamationAnimation : successTickAnimation}
      header={t('header')}
      title={t('title')}
      body={t('body')}
      button={t('button')}
      onDone={done}
    />
  );
}
