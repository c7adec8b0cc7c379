import { LogLevel } from '@/services/bridge/records';
import { useDefaultStorageSdk } from '@/services/bridge/useDefaultStorageSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { describeFailure } from '@/services/logging/describeFailure';
import { useReportLog } from '@/services/reporting/useReportLog';
import { isFields } from '@/services/unknownValues';
import { DISCOVER_CALLS } from '../api';
import { catalogueSchema } from '../records/preLoginRecords';
import { preLoginRequest, usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';
import { useDiscoverPost } from './useDiscoverPost';

/** Of the phone's default storage; the phone app writes them. */
const DISCOVER_STORAGE_KEY = { ZV_HOLDINGS_PORTFOLIOS_FLAG: 'zv-holdings-portfolios-flag' } as const;

/**
 * Fetches the catalogue for visitors; callers share a request under way. One that the host asks for leaves on the
 * screen what is stored. A list counts as failed when there is none to show and none is awaited.
 */
export function useGetPreLoginDiscoverData(caller: 'screen' | 'host' = 'screen') {
  const post = useDiscoverPost(DISCOVER_CALLS.preLogin);
  const { reportLog } = useReportLog(ModuleName.DISCOVER);
  const storage = useDefaultStorageSdk();
  const softToken = useSoftTokenSdk();
  const { pendingFor, productsData, linksData, offersData, errorMsg } = usePreLoginDiscoverDataStore();

  const readPortfoliosFlag = async (): Promise<unknown> => {
    try {
      const stored: unknown = await storage.get(DISCOVER_STORAGE_KEY.ZV_HOLDINGS_PORTFOLIOS_FLAG);
      return typeof stored === 'string' && stored && stored !== 'key not exist' ? JSON.parse(stored) : [];
    } catch (error) {
      reportLog(
        'Check zv-holdings-portfolios-flag status failed',
        { error: describeFailure(error) },
        LogLevel.ERROR,
      );
      return [];
    }
  };

  const readIsClient = async (): Promise<boolean> => {
    try {
      return await softToken.checkRegistrationStatus();
    } catch (error) {
      reportLog(
        'Check soft token registration status failed',
        { error: describeFailure(error) },
        LogLevel.ERROR,
      );
      return false;
    }
  };

  const fetchPreLoginDiscoverData = async (): Promise<void> => {
    const store = usePreLoginDiscoverDataStore.getState();
    if (store.pendingFor || (store.productsDataLoaded && store.offersDataLoaded && store.linksDataLoaded))
      return;
    const isWanted = preLoginRequest.begin();
    usePreLoginDiscoverDataStore.setState({ pendingFor: caller });

    const body = { portfoliosFlag: await readPortfoliosFlag(), isETB: await readIsClient() };
    if (!isWanted()) return;
    const outcome = await post(body);
    if (!isWanted()) return;

    if ('failure' in outcome) {
      reportLog('Error fetching Pre Login Discover Data', { error: outcome.failure }, LogLevel.ERROR);
      store.fallBackOnStored(outcome.errorMsg);
    } else if (isFields(outcome.data)) {
      store.setCatalogue(catalogueSchema.parse(outcome.data));
    }
    usePreLoginDiscoverDataStore.setState({ pendingFor: undefined });
  };

  const isLoading = pendingFor === 'screen' || (pendingFor === 'host' && productsData.length === 0);
  return {
    isLoading,
    isProductsError: !isLoading && productsData.length === 0,
    isLinksError: !isLoading && linksData.length === 0,
    isOffersError: !isLoading && offersData.length === 0,
    errorMsg,
    fetchPreLoginDiscoverData,
  };
}
