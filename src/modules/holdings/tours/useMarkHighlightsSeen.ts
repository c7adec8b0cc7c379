/*
 * Gives the caller one function that records the tour as seen, either in the device's storage or
 * through a request to the back end. Which of the two is decided at the moment of the call, not on
 * render.
 */
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { type HighlightsFlagUpdateRequest, HOLDINGS_API_PATHS } from '../api';
import { isSeenKeptOnDevice, markGuideMaskSeen } from './highlightsSeen';

/** Remembers that the client has been shown around. Nobody waits for it: what fails shows the tour once more. */
export function useMarkHighlightsSeen(): () => void {
  const { mutate } = useDxaMutation<unknown, HighlightsFlagUpdateRequest>(
    { endpoint: HOLDINGS_API_PATHS.postHighlightsFlagUpdate },
    {
      // The log-in store learns of it only once the back end has accepted; after a failure its
      // flag stays as it was.
      onSuccess: () => useDxaLoginStore.getState().setCommonJourneyContext({ postHighlightsFlag: true }),
      onError: (error) => console.error('postHighlightsFlagUpdate failed', describeFailure(error)),
      onPoorInternet: () => console.error('postHighlightsFlagUpdate failed', { message: 'No connection' }),
    },
  );
  return () => (isSeenKeptOnDevice() ? markGuideMaskSeen() : mutate({ campaignCategory: 'APP_FEATURE' }));
}
