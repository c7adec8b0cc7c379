import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { useLoginOffersDataStore } from '../../core/useLoginOffersDataStore';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { OffersQuickActionList } from './OffersQuickActionList';
import { useGetLoginOffersData } from './useGetLoginOffersData';

function LoginOffers() {
  const { isLoading, isError, loginOffersDataLoaded, fetchLoginOffersData } = useGetLoginOffersData();
  const quickActions = useLoginOffersDataStore((state) => state.quickActions);
  useRequestAtMount(!loginOffersDataLoaded, fetchLoginOffersData);
  if (!loginOffersDataLoaded) return null;
  return <OffersQuickActionList isLoading={isLoading} isError={isError} dataList={quickActions} />;
}

/** The quick actions that the back end chooses for the log-in. It takes no room until they are there. */
export const LoginOffersSection = withPrefixProvider(LoginOffers);
