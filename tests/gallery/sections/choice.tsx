/*
 * Shows checkboxes, radios, switches, clips and selects in their variants, ready to be tried by
 * hand. Groups and several selects get only a default value, so their choices are not held here;
 * LiveSwitch is the one component with state. Small lists at the top are mapped into boxes and
 * options, and the same option lists serve several selects, so an edit to one shows in many
 * samples.
 */
import { type CSSProperties, useState } from 'react';
import { ActionClip } from '@/design-system/choice/ActionClip';
import { Checkbox } from '@/design-system/choice/Checkbox';
import { CheckboxGroup } from '@/design-system/choice/CheckboxGroup';
import { Radio } from '@/design-system/choice/Radio';
import { RadioGroup } from '@/design-system/choice/RadioGroup';
import { Switch } from '@/design-system/choice/Switch';
import { Select } from '@/design-system/select/Select';
import type { SelectOption } from '@/design-system/select/selectOptions';

export const title = 'Choices';

const row: CSSProperties = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 24,
  marginBottom: 32,
};
/**
 * auto-fill makes as many columns of at least 300px as fit and shares out the spare width: 1000px
 * holds three, each (1000 - 48) / 3, or about 317px.
 */
const fields: CSSProperties = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(300px, 1fr))',
  gap: 24,
  marginBottom: 32,
};

/**
 * Each name is value and visible text at once, so the default value Post must keep this spelling
 * to match the first box.
 */
const CHANNELS = ['Post', 'E-mail', 'Message in the app'];

/**
 * Hidden from screen readers, since the country's name stands beside it as the option's label.
 */
const Flag = ({ color }: { color: string }) => (
  <svg viewBox="0 0 36 24" aria-hidden="true">
    <rect width="36" height="24" rx="3" fill={color} />
  </svg>
);

/**
 * The lines are joined with the same separator that then splits them, so France and Germany come
 * out as separate entries although a line ends between them. The name doubles as id, so names must
 * be unique, and the default value Singapore must be among them. Nothing here sorts the list; it
 * is written in alphabetical order. The hue grows by 37 degrees per entry: index 1 gives 37, and
 * index 10 gives 370, which CSS wraps round to 10.
 */
const COUNTRIES: SelectOption[] = [
  'Argentina, Australia, Austria, Bahrain, Belgium, Brazil, Canada, Chile, China, Denmark, Egypt, Finland, France',
  'Germany, Greece, Hungary, India, Indonesia, Italy, Japan, Kenya, Kuwait, Laos, Malaysia, Mexico, Nepal, Norway',
  'Oman, Pakistan, Peru, Qatar, Romania, Singapore, Spain, Sweden, Thailand, Türkiye, Uruguay, Vietnam, Zambia',
]
  .join(', ')
  .split(', ')
  .map((label, index) => ({ id: label, label, icon: <Flag color={`hsl(${index * 37} 45% 55%)`} /> }));

/**
 * Default values refer to the id, as hk does for Hong Kong. One centre is disabled and one has no
 * second line, so both cases appear wherever this list is used.
 */
const CENTRES: SelectOption[] = [
  { id: 'sg', label: 'Singapore', subLabel: 'SGD and 12 other currencies' },
  { id: 'hk', label: 'Hong Kong', subLabel: 'HKD and 9 other currencies' },
  { id: 'ae', label: 'Dubai', subLabel: 'Opens in spring', disabled: true },
  { id: 'je', label: 'Jersey' },
];

/**
 * The switch is controlled: isChecked comes from the state, and without the click handler that
 * flips it the sample would stay as it started.
 */
function LiveSwitch({ size }: { size?: string }) {
  // Size decides only the starting position: S starts off, while L and a missing size start on.
  const [isOn, setIsOn] = useState(size !== 'S');
  return (
    <Switch aria-label={`Alerts ${size}`} iconSize={size} isChecked={isOn} onClick={() => setIsOn(!isOn)} />
  );
}

/**
 * The loops put the variant into each group's aria-label, so groups with the same entries still
 * have different names for a screen reader. A select in multiple mode takes an array of ids as its
 * default, such as sg and je, where a single one takes one id.
 */
export function Section() {
  // The explicit space before the terms link is needed, because JSX drops the whitespace at a line
  // break and the words would run together.
  return (
    <>
      <div style={row}>
        {['checkmark', 'classic'].map((variant) => (
          <CheckboxGroup key={variant} aria-label={`Channels, ${variant}`} defaultValue={['Post']}>
            {CHANNELS.map((channel) => (
              <Checkbox key={channel} variant={variant} value={channel}>
                {channel}
              </Checkbox>
            ))}
            <Checkbox variant={variant} value="fax" disabled>
              Fax
            </Checkbox>
            <Checkbox variant={variant} disabled checked>
              Always in the archive
            </Checkbox>
          </CheckboxGroup>
        ))}
        {['circular', 'mark'].map((variant) => (
          <RadioGroup key={variant} aria-label={`Language, ${variant}`} defaultValue="en">
            <Radio variant={variant} value="en">
              English
            </Radio>
            <Radio variant={variant} value="zh">
              中文（简体）
            </Radio>
            <Radio variant={variant} value="fr" disabled>
              Français
            </Radio>
          </RadioGroup>
        ))}
      </div>
      <div style={row}>
        <CheckboxGroup
          entryVariant="boxField"
          orientation="horizontal"
          aria-label="Boxed channels"
          defaultValue={['Post']}
        >
          {CHANNELS.map((channel) => (
            <Checkbox key={channel} value={channel}>
              {channel}
            </Checkbox>
          ))}
        </CheckboxGroup>
        <RadioGroup
          entryVariant="boxField"
          orientation="horizontal"
          aria-label="Boxed answer"
          defaultValue="yes"
        >
          <Radio value="yes">Yes</Radio>
          <Radio value="no">No</Radio>
          <Radio value="later" disabled>
            Later
          </Radio>
        </RadioGroup>
        <Checkbox checkboxFillColor="#2772c7" defaultChecked>
          I accept the{' '}
          <a href="#terms" style={{ textDecoration: 'underline' }}>
            terms and conditions
          </a>
        </Checkbox>
      </div>
      <div style={row}>
        <LiveSwitch size="S" />
        <LiveSwitch />
        <LiveSwitch size="L" />
        <Switch aria-label="Locked on" isChecked isDisabled />
        <Switch aria-label="Locked off" disabled />
        <ActionClip content="Singapore" />
        <ActionClip content="Jersey" disabled />
        <ActionClip content="Read only" showRemove={false} />
      </div>
      <div style={fields}>
        <Select options={CENTRES} drawerTitle="Investment centre" placeholder="Investment centre" />
        <Select
          options={CENTRES}
          defaultValue="hk"
          aria-label="Chosen centre"
          drawerTitle="Investment centre"
        />
        <Select
          options={COUNTRIES}
          showSearch
          showIndexBar
          displayMode="both"
          defaultValue="Singapore"
          drawerTitle="Country of birth"
          aria-label="Country of birth"
          drawerProps={{ appendToRoot: true, prefixClassName: 'mf__css-core' }}
        />
        <Select
          mode="multiple"
          options={CENTRES}
          defaultValue={['sg', 'je']}
          drawerTitle="Investment centres"
          aria-label="Investment centres"
        />
        <Select options={CENTRES} chipMode="chip" defaultValue="je" aria-label="Centre as a chip" />
        <Select options={CENTRES} disabled defaultValue="sg" aria-label="Locked centre" />
        <Select
          options={CENTRES}
          status="error"
          errMessage="Choose an investment centre"
          placeholder="Missing centre"
        />
        <Select
          mode="multiple"
          options={COUNTRIES}
          showSearch
          showIndexBar
          drawerTitle="Countries"
          placeholder="Countries"
        />
      </div>
    </>
  );
}
