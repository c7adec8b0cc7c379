/*
 * Drives the tabs by mouse, by keyboard and by new props, and checks which panel shows and which
 * callbacks run. The items shared by the tests include a hidden one in the middle, so that
 * numbering and arrow keys have something to skip.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Tab, type TabProps } from './Tab';

const tabItems: TabProps['tabItems'] = [
  { key: 'one', label: 'One', children: 'First panel' },
  { key: 'secret', label: 'Secret', hide: true },
  { key: 'two', label: <b>Two</b>, children: 'Second panel' },
];
const tab = (name: string) => screen.getByRole('tab', { name });

it('shows the panel of the tab that is pressed or reached, and skips hidden ones', async () => {
  const calls: string[] = [];
  render(
    <Tab
      tabItems={tabItems}
      activeKey="one"
      onTabClick={({ key }) => calls.push(`click ${key}`)}
      onChange={({ key }) => calls.push(`change ${key}`)}
    />,
  );
  // The hidden item keeps its number: One is 0, Secret is 1, Two is 2.
  expect(tab('Two').dataset.tabKey).toBe('2');

  await userEvent.click(tab('Two'));
  screen.getByRole('tabpanel', { name: 'Two' });
  screen.getByText('Second panel');
  // Two is the last tab shown, so the right arrow wraps round to One.
  await userEvent.keyboard('{ArrowRight}');
  expect(document.activeElement).toBe(tab('One'));
  screen.getByText('First panel');
  await userEvent.keyboard('{Enter}');
  // A press reports a click and a change, the arrow only a change. Enter presses the focused One,
  // which reports both again although it is already active.
  expect(calls).toEqual(['click two', 'change two', 'change one', 'click one', 'change one']);
});

it('follows the key that its owner gives, silently', () => {
  const onChange = vi.fn();
  const { rerender } = render(<Tab tabItems={tabItems} activeKey="one" onChange={onChange} />);
  rerender(<Tab tabItems={tabItems} activeKey="two" onChange={onChange} />);
  expect(tab('Two').getAttribute('aria-selected')).toBe('true');
  rerender(<Tab tabItems={tabItems} activeKey="unknown" onChange={onChange} />);
  // A key that matches no item leaves the panel in place, without an id or content.
  expect(screen.getByRole('tabpanel')).toMatchObject({ id: '', textContent: '' });
  expect(onChange).not.toHaveBeenCalled();
});

it('shows placeholders while it loads', () => {
  render(<Tab tabItems={tabItems} activeKey="one" isLoading loadingContent="One moment" />);
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.getByRole('tabpanel').textContent).toBe('One moment');
});
