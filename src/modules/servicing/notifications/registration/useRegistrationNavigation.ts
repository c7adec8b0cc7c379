import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { isRegistrationShown } from '@/modules/shared/notifications/useNotificationRegistrationNavigation';
import { useNotificationStore } from '@/modules/shared/notifications/useNotificationStore';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useCommunicationHubStore } from '../../stores/useCommunicationHubStore';

/** The ways out of the three registration pages. However the client leaves them, the journey's source is forgotten. */
export function useRegistrationNavigation() {
  const { back } = useRouterDirection(useNavigate());

  useEffect(
    () => () => {
      if (!isRegistrationShown()) useCommunicationHubStore.getState().setRegistrationSource('');
    },
    [],
  );

  /** Lets the log-in that waits go on. Where none does, as after a reload, it is one step back. */
  const finishJourney = (): void =>
    (useNotificationStore.getState().notificationProcessPendingTask ?? back)();

  return {
    goToPostLoginHome: finishJourney,
    handleRelogin: finishJourney,
    /** From the result, past the confirmation and the introduction. */
    popUpToSourcePage: (): void => back(-3),
  };
}
