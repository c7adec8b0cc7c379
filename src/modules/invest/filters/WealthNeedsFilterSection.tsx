import type { WealthNeedsFilter } from '../api';
import { useArticleStore } from '../stores/useArticleStore';
import { useFilter } from '../stores/useFilterStore';
import { FilterBar } from './FilterBar';
import { FilterContent } from './FilterContent';
import { WealthNeedsFilterCategory } from './selections';

const WealthNeedsFilterCategories = [
  { category: WealthNeedsFilterCategory.WealthNeeds, titleKey: 'pages.wealthNeeds.wealthNeeds' },
  { category: WealthNeedsFilterCategory.Types, titleKey: 'pages.wealthNeeds.types' },
  { category: WealthNeedsFilterCategory.Tags, titleKey: 'pages.wealthNeeds.tags' },
];

interface WealthNeedsFilterSectionProps {
  /** The applied selection. */
  selectedFilters: WealthNeedsFilter;
  /** The edited one is in the store. */
  onApply: () => void;
}

/** The bar over the wealth library. */
export function WealthNeedsFilterSection({ selectedFilters, onApply }: WealthNeedsFilterSectionProps) {
  const { setWealthNeedsSelectedFilter, resetWealthNeedsSelectedFilter } = useFilter();
  const editApplied = () => setWealthNeedsSelectedFilter(selectedFilters);
  return (
    <FilterBar
      groups={WealthNeedsFilterCategories}
      applied={selectedFilters}
      onOpen={editApplied}
      onDismiss={editApplied}
      onReset={resetWealthNeedsSelectedFilter}
      onApply={onApply}
    >
      <WealthNeedsFilterContent />
    </FilterBar>
  );
}

function WealthNeedsFilterContent() {
  const options = useArticleStore(({ wealthNeedsData }) => wealthNeedsData?.filter);
  const { wealthNeedsSelectedFilter: edited, setWealthNeedsSelectedFilter: edit } = useFilter();
  return (
    <FilterContent
      groups={WealthNeedsFilterCategories}
      options={options}
      selection={edited}
      onChange={edit}
    />
  );
}
