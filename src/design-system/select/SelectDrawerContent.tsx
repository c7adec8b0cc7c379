/*
 * Narrows the options by the search text, then draws them as rows to pick from or as checkboxes,
 * either in the given order or grouped by letter beside an index bar. The search text and the
 * chosen ids belong to the owner: edits leave through the callbacks and come back as props. Only
 * the letter last jumped to and the reference to the list element live here. The rows and the
 * letters of the bar come from the same filtered options, so the bar offers no letter without a
 * group.
 */
import { useRef, useState } from 'react';
import { Checkbox } from '../choice/Checkbox';
import { CheckboxGroup } from '../choice/CheckboxGroup';
import { IndexBar } from '../list/IndexBar';
import { BasicInput } from '../text-input/BasicInput';
import { OptionList } from './OptionList';
import { OptionListItem } from './OptionListItem';
import styles from './Select.module.css';
import { filterOptions, getUniqueLetters, groupOptionsByLetter, type SelectOption } from './selectOptions';

interface SelectDrawerContentProps {
  id: string;
  /** Names the list. */
  title: string;
  options: readonly SelectOption[];
  isMultiple: boolean;
  chosenIds: readonly string[];
  search: string;
  onSearch: (text: string) => void;
  onPick: (id: string) => void;
  /**
   * Takes a list of ids from the checkbox group, whereas `onPick` takes the single id of the
   * pressed row.
   */
  onTick: (ids: string[]) => void;
  showSearch: boolean;
  searchPlaceholder: string;
  showIndexBar: boolean;
  showOptionArrow: boolean;
}

/** What the drawer of a select field shows: a search field, the options and the letters to jump to. */
export function SelectDrawerContent({
  id,
  title,
  options,
  isMultiple,
  chosenIds,
  search,
  onSearch,
  onPick,
  onTick,
  showSearch,
  searchPlaceholder,
  showIndexBar,
  showOptionArrow,
}: SelectDrawerContentProps) {
  const listRef = useRef<HTMLDivElement>(null);
  const [activeLetter, setActiveLetter] = useState<string>();
  // A blank search keeps all options, since every label contains the empty text.
  const shown = filterOptions(options, search);

  const scrollToLetter = (letter: string) => {
    setActiveLetter(letter);
    const list = listRef.current;
    const group = document.getElementById(toGroupId(letter));
    // Moves the list by the distance between the two top edges. With the list at 100, the group at
    // 340 and a `scrollTop` of 200, the new value is 440, which brings the group to the top edge.
    if (list && group) list.scrollTop += group.getBoundingClientRect().top - list.getBoundingClientRect().top;
  };

  const drawOption = (option: SelectOption) => {
    const { icon, label, subLabel, disabled = false } = option;
    // With a second line the name is all that the row says.
    const name = subLabel ? undefined : label;
    if (!isMultiple) {
      return (
        <OptionListItem
          key={option.id}
          icon={icon}
          label={label}
          subLabel={subLabel}
          selected={chosenIds.includes(option.id)}
          disabled={disabled}
          aria-label={name}
          showArrow={showOptionArrow}
          onClick={() => onPick(option.id)}
        />
      );
    }
    // The checkbox has no handler of its own. It carries the option's id as its value, and the
    // group around the list holds the chosen ids and reports to `onTick`.
    return (
      <div key={option.id} className={styles.checkboxItem}>
        <Checkbox value={option.id} disabled={disabled} aria-label={name}>
          <span className={styles.itemContent}>
            {icon && <span className={styles.itemIcon}>{icon}</span>}
            <span className={styles.itemLabels}>
              <span className={styles.itemPrimaryLabel}>{label}</span>
              {subLabel && <span className={styles.itemSecondaryLabel}>{subLabel}</span>}
            </span>
          </span>
        </Checkbox>
      </div>
    );
  };

  // Grouping changes the order: beta, Alpha, bravo become A with Alpha, then B with beta and
  // bravo. Without the index bar the options stay as given.
  const rows = showIndexBar
    ? groupOptionsByLetter(shown).map(([letter, group]) => (
        // biome-ignore lint/a11y/useSemanticElements: a part of the list, not of a form
        <div key={letter} id={toGroupId(letter)} role="group" aria-label={letter}>
          {group.map(drawOption)}
        </div>
      ))
    : shown.map(drawOption);

  // With several choices the rows are checkboxes rather than options, so the list gives up the
  // listbox role.
  const list = (
    <OptionList
      ref={listRef}
      role={isMultiple ? undefined : 'listbox'}
      aria-label={title}
      multipleMode={isMultiple}
      showIndexBar={showIndexBar}
    >
      {rows}
    </OptionList>
  );

  const choice = isMultiple ? (
    <CheckboxGroup name="select-options" aria-label={title} value={chosenIds} onChange={onTick}>
      {list}
    </CheckboxGroup>
  ) : (
    list
  );

  return (
    <div id={id} className={styles.drawerContent}>
      {showSearch && (
        <div className={styles.searchContainer}>
          <BasicInput
            value={search}
            placeholder={searchPlaceholder}
            aria-label="Search options"
            onChange={(event) => onSearch(event.target.value)}
          />
        </div>
      )}
      <div className={styles.optionsList}>
        {showIndexBar ? (
          <div className={styles.listContainer}>
            {choice}
            <IndexBar
              className={isMultiple ? styles.aboveConfirm : undefined}
              letters={getUniqueLetters(shown)}
              activeLetter={activeLetter}
              onLetterSelect={scrollToLetter}
            />
          </div>
        ) : (
          choice
        )}
      </div>
    </div>
  );
}

/**
 * Both the group's id and the lookup in `scrollToLetter` are built here; if they differed, a
 * letter would find nothing to scroll to.
 */
function toGroupId(letter: string): string {
  return `select-group-${letter}`;
}
