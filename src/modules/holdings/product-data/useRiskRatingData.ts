import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { HOLDINGS_API_PATHS, HOLDINGS_BASE_PATH, type RiskRating } from '../api';
import { useInvestmentStore } from '../model/useInvestmentStore';

/**
 * Asks for the client's investment risk profile, which goes to the investment store. So does the reason of a failure,
 * so nobody needs to wait for it.
 */
export function useRiskRatingData() {
  const { getPath } = useApiPath();
  const { t } = useTranslation();
  const setInvestmentWqmData = useInvestmentStore((state) => state.setInvestmentWqmData);
  const { mutateAsync } = useRestPost<RiskRating | undefined>(
    { endpoint: getPath(HOLDINGS_BASE_PATH.WEALTH, HOLDINGS_API_PATHS.wqm) },
    {
      skipForbiddenErrorHandler: true,
      onSuccess: ({ data }) => setInvestmentWqmData(data.data ?? {}),
      onError: ({ title, description }) =>
        setInvestmentWqmData({
          wqmRatingText: title ?? t('pages.product.wqmUnavailable'),
          description,
          wqmUnavailable: true,
        }),
    },
  );
  const getWqmData = useCallback(() => {
    const asking = mutateAsync({});
    asking.catch(() => {});
    return asking;
  }, [mutateAsync]);
  return { getWqmData };
}
