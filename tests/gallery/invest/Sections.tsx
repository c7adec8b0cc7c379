/*
 * Lays out the invest sections in one column, fed with the sample records and with the state of
 * the real catalogue request. Passing that one state to nearly every section lets a test see them
 * all loading, failing or filled by changing a single answer.
 */
import { useCatalogue } from '@/modules/invest/articles/useCatalogue';
import { INVEST_PREFIX_CLASS } from '@/modules/invest/prefixClass';
import { BottomQuickAction } from '@/modules/invest/sections/BottomQuickAction';
import { InsuranceCard } from '@/modules/invest/sections/InsuranceCard';
import { NeedHelpCard } from '@/modules/invest/sections/NeedHelpCard';
import { QuickActionList } from '@/modules/invest/sections/QuickActionList';
import { TarselEntryCard } from '@/modules/invest/sections/TarselEntryCard';
import { WealthNeedsEntryList } from '@/modules/invest/sections/WealthNeedsEntryList';
import { WealthOffers } from '@/modules/invest/sections/WealthOffers';
import { ACTIONS, createWealthNeeds, HELP, INSURANCE } from './samples';

/**
 * The minimum of 0 lets the column become narrower than its content's natural width, so that a
 * wide row cannot stretch the page.
 */
const COLUMN = {
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 24,
  maxWidth: 640,
  margin: '0 auto',
  padding: '24px 16px 48px',
};

/** Every section; the sample records arrive, or fail, with the catalogue. */
export function Sections() {
  // Only the tarsel card shows data from this request. The offers section gets no status, as it
  // takes no props here.
  const { articleLoading, isError, tarselData } = useCatalogue();
  const status = { isLoading: articleLoading, isError };
  return (
    <main className={INVEST_PREFIX_CLASS} style={COLUMN}>
      <QuickActionList {...status} actionList={ACTIONS} />
      <WealthOffers />
      <InsuranceCard {...status} data={INSURANCE} />
      <WealthNeedsEntryList {...status} wealthNeeds={createWealthNeeds()} />
      <TarselEntryCard {...status} tarsel={tarselData} />
      <BottomQuickAction {...status} actionList={ACTIONS} />
      <NeedHelpCard {...status} data={HELP} />
    </main>
  );
}
