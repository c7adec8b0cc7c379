import { useNavigate } from 'react-router';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { describeFailure } from '@/services/logging/describeFailure';
import { DEFAULT_AUTH_LEVEL } from '@/services/navigation/AuthRoute';
import { isAccessGranted } from '@/services/navigation/isAccessGranted';
import { onVisit } from '@/services/navigation/recordVisit';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useUserContext } from '@/services/session/useUserContext';
import { checkIsViewedInDifferenceThreeDays, setTodayNotificationIntroViewed } from './introductionRecord';
import { useNotificationOffer } from './useNotificationOffer';
import { useNotificationStore } from './useNotificationStore';

/** What the client has just done: a log-in, or one that a new soft token made necessary. */
export type RegistrationJourneySource = 'login' | 'relogin';

export const isRegistrationShown = () =>
  window.location.hash.startsWith('#/landing/servicing/notification/registration-');

/** Invites a client who has logged in to register for notifications, and waits until he has answered. */
export function useNotificationRegistrationNavigation() {
  const { goto } = useRouterDirection(useNavigate());
  const { getUserCommonContext } = useUserContext();
  const { isNotificationOffered } = useNotificationOffer();
  const { checkRegistrationStatus, getDeviceRegistrationId } = useSoftTokenSdk();
  const { getRegistrationInfo, setRegistrationInfo } = useNotificationServiceSdk();

  const getUserId = () => getUserCommonContext().userId ?? '';

  const shouldShowNotificationRegistration = async (source: RegistrationJourneySource): Promise<boolean> => {
    if (!isNotificationOffered()) return false;
    try {
      if (!(await checkRegistrationStatus())) return false;
      const registration = await getRegistrationInfo();
      const { deviceRegistrationId, isRegistered } = registration;
      if (deviceRegistrationId && deviceRegistrationId !== (await getDeviceRegistrationId())) {
        // The soft token is a new one: what was registered with the former no longer holds.
        const nothing = { isRegistered: false, deviceRegistrationId: '', registrationId: '', userId: '' };
        await setRegistrationInfo({ ...registration, ...nothing });
        return true;
      }
      return source === 'relogin' || (!isRegistered && !checkIsViewedInDifferenceThreeDays(getUserId()));
    } catch (error) {
      console.error('[SDK Error] NotificationService SDK Error', describeFailure(error));
      return false;
    }
  };

  /** False when the page can't be shown: it is closed for maintenance, or the client may not see it yet. */
  const openIntroduction = (source: RegistrationJourneySource): boolean => {
    if (!isAccessGranted(DEFAULT_AUTH_LEVEL)) return false;
    const pathname = '/notification/registration-introduction';
    goto({ pathname, module: ModuleName.SERVICING, search: { source } });
    return isRegistrationShown();
  };

  /**
   * Settles when the client has finished or left the registration pages, and at once when he isn't invited. Fails with
   * no value when the session ends first: then the caller must not go on.
   */
  const doInboxRegistrationJourney = async (source: RegistrationJourneySource): Promise<void> => {
    const { notificationProcessPendingTask: resumeEarlier, setNotificationProcessPendingTask } =
      useNotificationStore.getState();
    setNotificationProcessPendingTask(undefined);

    const isInvited = await untilSessionEnds(shouldShowNotificationRegistration(source));
    if (!isInvited || !openIntroduction(source)) {
      resumeEarlier?.();
      return;
    }
    setTodayNotificationIntroViewed(getUserId());
    await untilSessionEnds(
      new Promise<void>((resolve) => {
        const finish = () => {
          stopWatching();
          resumeEarlier?.();
          resolve();
        };
        const stopWatching = onVisit(() => {
          if (!isRegistrationShown()) finish();
        });
        setNotificationProcessPendingTask(finish);
      }),
    );
  };

  const finishInboxRegistrationJourney = (): void =>
    useNotificationStore.getState().notificationProcessPendingTask?.();

  return {
    shouldShowNotificationRegistration,
    doInboxRegistrationJourney,
    finishInboxRegistrationJourney,
  };
}
