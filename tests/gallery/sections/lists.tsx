/*
 * Shows tabs, skeletons, list rows, an option list, tags, cards and collapsible panels in three
 * grids that share one column style. The tabs are built from one list of items, and clickable rows
 * share one handler that does nothing. No state is held here, so whatever changes on a click comes
 * from the components themselves.
 */
import type { CSSProperties } from 'react';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { EntryGroup } from '@/design-system/entry-card/EntryGroup';
import { IndexBar } from '@/design-system/list/IndexBar';
import { ListItem } from '@/design-system/list/ListItem';
import { OptionList } from '@/design-system/select/OptionList';
import { OptionListItem } from '@/design-system/select/OptionListItem';
import { Tag, TagStyle } from '@/design-system/select/Tag';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { Tab, type TabItem } from '@/design-system/tabs/Tab';
import { Bell } from '@/icons/Bell';
import { Globe } from '@/icons/Globe';
import { HeroBond } from '@/icons/HeroBond';
import { Info } from '@/icons/Info';
import { LockKey } from '@/icons/LockKey';

export const title = 'Lists, cards and tabs';

/**
 * auto-fill keeps empty tracks, so a few samples do not stretch over the whole row as they would
 * with auto-fit. At 1098px three columns fit (3 × 330 + 2 × 24 = 1038) and become 350px each.
 * Aligning at the start leaves each sample its own height instead of that of its tallest
 * neighbour.
 */
const columns: CSSProperties = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(330px, 1fr))',
  alignItems: 'start',
  gap: 24,
  marginBottom: 32,
};
/**
 * The relative position makes this box the reference for absolutely placed descendants, so they
 * stay with their own sample. The option list adds a height of 340 to it, which bounds the list
 * and its index bar.
 */
const frame: CSSProperties = { position: 'relative', border: '1px solid #dfdfdf' };
/**
 * Passing this differs from leaving onClick out: a component can tell that a handler exists. The
 * rows "Bonds" and "Plain row" go without one to show the other case.
 */
const ignore = () => {};

/**
 * The last item is marked as hidden and has no content. It is there to show that a hidden tab
 * leaves no trace, so it should not be taken for a leftover.
 */
const TABS: TabItem[] = [
  { key: 'statements', label: 'Statements', children: 'Your statements of the last seven years.' },
  {
    key: 'advices',
    label: 'Advices',
    children: 'An advice for each trade.',
    suffixIcon: <Info aria-hidden />,
  },
  { key: 'income', label: 'Income and expenses', children: 'What came in, and what went out.' },
  { key: 'archive', label: 'Archive', hide: true },
];

/**
 * The second Tab copies the items with "-2" added to each key, so "advices" becomes "advices-2"
 * and the two sets do not share keys. Its activeKey has to carry the same suffix or it would name
 * no item. The spread makes new objects and leaves TABS as it is for the third Tab.
 */
export function Section() {
  // The tags are read from TagStyle, so a new style appears without a change here, whereas the
  // index letters S, U and Y are typed by hand and have to follow the option labels. The text of
  // the first panel stands in braces because "\n" is a line break only in a JavaScript string; in
  // a plain JSX attribute it would stay a backslash and an n.
  return (
    <>
      <div style={columns}>
        <Tab tabItems={TABS} activeKey="statements" aria-label="Documents" />
        <Tab
          tabItems={TABS.map((item) => ({ ...item, key: `${item.key}-2` }))}
          activeKey="advices-2"
          withUnderline
          aria-label="Documents, underlined"
        />
        <Tab tabItems={TABS} isLoading loadingContent={<Skeleton count={2.5} height={16} />} />
        <div>
          <Skeleton circle width={48} height={48} />
          <Skeleton width="60%" height={24} borderRadius={8} />
        </div>
      </div>
      <div style={columns}>
        <div style={frame}>
          <ListItem
            title="Transfer"
            subtitle="Between your own accounts"
            onClick={ignore}
            leftIndicator={1}
          />
          <ListItem
            title="Payment limit"
            tag={<Tag color={TagStyle.green} text="Active" />}
            subtitle="SGD 50,000 a day"
            subCta={<span>Change</span>}
            leftIndicator={<LockKey width={24} height={24} aria-hidden />}
            onClick={ignore}
          />
          <ListItem
            title="Bonds"
            subtitle="12 positions"
            heroIcon={<HeroBond width={40} height={40} aria-hidden />}
          />
          <ListItem
            title="Not for this account"
            subtitle="Ask us"
            leftIndicator={2}
            disabled
            onClick={ignore}
          />
          <ListItem title="Plain row" showArrow={false} />
        </div>
        <div style={{ ...frame, height: 340 }}>
          <OptionList multipleMode={false} role="listbox" aria-label="Currencies" showIndexBar>
            <OptionListItem
              label="Singapore dollar"
              subLabel="Balance"
              subLabelValue="1,204.50"
              selected
              onClick={ignore}
            />
            <OptionListItem label="US dollar" onClick={ignore} showArrow={false} />
            <OptionListItem label="Yen" disabled onClick={ignore} />
          </OptionList>
          <IndexBar
            letters={['S', 'U', 'Y']}
            activeLetter="S"
            onLetterSelect={ignore}
            enableKeyboardNavigation
          />
        </div>
        <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8 }}>
          {Object.values(TagStyle).map((color) => (
            <Tag key={color} color={color} text={color} />
          ))}
        </div>
      </div>
      <div style={{ ...columns, padding: 16, background: 'var(--zv-grey-light-background)' }}>
        <EntryCard
          title="Notifications"
          description="Choose what we tell you about, and how we reach you when markets are closed"
          leftIcon={<Bell aria-hidden />}
          customRightContent={<Tag color={TagStyle.blue} text="New" />}
          hasRedDot
          onClick={ignore}
        />
        <EntryGroup
          headTitle="Settings"
          entryCardList={[
            { title: 'Language', leftIcon: <Globe aria-hidden />, onClick: ignore },
            { title: 'Security', description: 'Password and devices', onClick: ignore },
            { title: 'About', onClick: ignore },
          ]}
        />
        <EntryGroup entryCardList={[{ title: 'Alone', onClick: ignore }]} />
        <div style={{ display: 'grid', gap: 10 }}>
          <CollapsiblePanel
            title="How do I change my limit?"
            expandContent={'Open the settings.\nChoose “Limits”.'}
          />
          <CollapsiblePanel
            title="Singapore"
            subTitle="Phone banking"
            leftIcon={<Globe aria-hidden />}
            defaultInExpand
            expandElement={
              <div style={{ padding: 15 }}>
                <a href="tel:+6500000000">+65 0000 0000</a>
              </div>
            }
          />
        </div>
      </div>
    </>
  );
}
