import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useCifPortfolioAccountMap } from './useCifPortfolioAccountMap';

/** Opens what is shown only after a one-time password. */
export function useOtpValidated() {
  const { getCifAccountMap } = useCifPortfolioAccountMap();
  return {
    /** Settles when accounts and holdings have been loaded anew, or could not be: their own pages tell of that. */
    confirmOtp: async (): Promise<void> => {
      useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: true, showOtpScreen: false });
      await getCifAccountMap();
      try {
        await useProductDataRefreshStore.getState().refreshProductData();
      } catch (error) {
        console.error('Holdings not refreshed:', describeFailure(error));
      }
    },
  };
}
