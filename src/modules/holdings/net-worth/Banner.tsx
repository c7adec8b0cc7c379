import { memo, useEffect, useState } from 'react';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { useProductDataStore } from '../model/useProductDataStore';
import { HeroCardSkeleton } from './HeroCardSkeleton';
import { NetWorthHeroCard } from './NetWorthHeroCard';

/** What the client owns and owes in all, over all his CIFs. */
export const Banner = memo(function Banner() {
  const isLoaded = useProductDataStore((state) => state.productDataLoaded);
  const { reportLog } = useHoldingsReportLog();
  // Kept here, so that the card goes on where it was when the holdings are loaded anew.
  const [showDarararLogo, setShowDarararLogo] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it is first drawn
  useEffect(() => reportLog('Banner Component - render'), []);

  if (!isLoaded) return <HeroCardSkeleton />;
  return <NetWorthHeroCard showDarararLogo={showDarararLogo} setShowDarararLogo={setShowDarararLogo} />;
});
