import { joinClasses } from '@/design-system/styles/joinClasses';
import { useArticleStore } from '../stores/useArticleStore';
import { useFilter } from '../stores/useFilterStore';
import { FilterBar } from './FilterBar';
import { FilterContent } from './FilterContent';
import styles from './filters.module.css';
import { buildTarselDefaultFilter, TarselFilterCategory } from './selections';

const { Types, Tags } = TarselFilterCategory;
const ON_BAR = [
  { category: Types, titleKey: 'pages.tarsel.types' },
  { category: Tags, titleKey: 'pages.tarsel.tags' },
];
const IN_DRAWER = [
  { category: Types, titleKey: 'pages.wealthNeeds.types' },
  { category: Tags, titleKey: 'pages.wealthNeeds.tags' },
];

const useOptions = () => useArticleStore(({ tarselData }) => tarselData?.['market-view']?.filter);

/** The bar over the market views: one category at a time, applied at once, and a drawer for types and tags. */
export function TarselFilterSection() {
  const options = useOptions();
  const {
    tarselSelectedFilter: applied,
    tarselSelectedFilterTemp: edited,
    setTarselSelectedFilter: apply,
    setTarselSelectedFilterTemp: edit,
  } = useFilter();

  const categories = (
    <div className={styles.row}>
      {options?.categories?.map((option) => {
        const isChosen = applied.categories.some(({ id }) => id === option.id);
        return (
          <button
            key={option.id}
            type="button"
            className={joinClasses(styles.chip, isChosen && styles.chosen)}
            aria-pressed={isChosen}
            onClick={() => apply({ ...applied, categories: [option] })}
          >
            {option.name}
          </button>
        );
      })}
    </div>
  );

  return (
    <FilterBar
      groups={ON_BAR}
      applied={applied}
      top={categories}
      onOpen={() => edit(applied)}
      onReset={() => edit(buildTarselDefaultFilter(options))}
      onApply={() => apply(edited)}
    >
      <TarselFilterContent />
    </FilterBar>
  );
}

function TarselFilterContent() {
  const options = useOptions();
  const { tarselSelectedFilterTemp: edited, setTarselSelectedFilterTemp: edit } = useFilter();
  return <FilterContent groups={IN_DRAWER} options={options} selection={edited} onChange={edit} />;
}
