import { API_PATHS, type PortfolioSelectorAnswer } from '../api';
import { portfolioRequest, useEquitiesTradingStore } from '../stores/useEquitiesTradingStore';
import { useEquitiesCall } from './useEquitiesCall';

export function useGetPortfolioSelector() {
  const { call } = useEquitiesCall<PortfolioSelectorAnswer, object>(API_PATHS.getPortfolioSelector);
  const getPortfolioSelectorLoading = useEquitiesTradingStore((state) => state.portfolioStatus === 'loading');

  /** Fills the store, whose status tells of a failure; the list then stays as it was. */
  const executeGetPortfolioSelector = async (): Promise<void> => {
    const { portfolioStatus, setPortfolioStatus, setPortfolioData } = useEquitiesTradingStore.getState();
    if (portfolioStatus === 'loading') return;
    const isWanted = portfolioRequest.begin();
    setPortfolioStatus('loading');
    try {
      const identifiers = (await call({}))?.portfolioData;
      if (!isWanted()) return;
      if (Array.isArray(identifiers)) setPortfolioData(identifiers.filter((id) => typeof id === 'string'));
      setPortfolioStatus('loaded');
    } catch {
      if (isWanted()) setPortfolioStatus('failed');
    }
  };

  return { executeGetPortfolioSelector, getPortfolioSelectorLoading };
}
