/*
 * Runs the check box and its group through real clicks and key presses in a rendered page. The
 * tests cover the selection and its order, the movement of focus, and the messages for screen
 * readers. Boxes are looked up by accessible name, so the lookups also check their labels.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Checkbox } from './Checkbox';
import { CheckboxGroup } from './CheckboxGroup';

const box = (name: string) => screen.getByRole<HTMLInputElement>('checkbox', { name });

it('keeps the selection of its members, each of which the Tab key reaches', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  const onOwnChange = vi.fn();
  // "post" stands twice in the default on purpose: unticking has to remove both copies.
  render(
    <CheckboxGroup defaultValue={['post', 'mail', 'post']} onChange={onChange}>
      <Checkbox value="fax" disabled>
        Fax
      </Checkbox>
      <Checkbox value="post">Post</Checkbox>
      <Checkbox value="mail">E-mail</Checkbox>
      <Checkbox onChange={onOwnChange}>Not a member</Checkbox>
    </CheckboxGroup>,
  );

  // "Fax" is disabled, so the first Tab lands on "Post", and the space bar unticks it.
  await user.tab();
  await user.keyboard(' ');
  expect(onChange).toHaveBeenLastCalledWith(['mail']);
  await user.tab();
  expect(document.activeElement).toBe(box('E-mail'));
  await user.click(screen.getByText('Post'));
  // A box ticked again goes to the end of the list, whatever its place on the page.
  expect(onChange).toHaveBeenLastCalledWith(['mail', 'post']);
  await user.click(box('Fax'));
  await user.click(box('Not a member'));
  // Still two calls: the disabled box reports nothing, and the box without a `value` reports to
  // its own handler.
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(onOwnChange).toHaveBeenCalledOnce();
  expect(box('Not a member').checked).toBe(true);
});

it('moves the focus with the arrow keys when asked to, in the order of the page', async () => {
  const user = userEvent.setup();
  const drawGroup = (values: string[]) => (
    <CheckboxGroup enableKeyboardNavigation>
      {values.map((value) => (
        <Checkbox key={value} value={value} aria-label={value} />
      ))}
    </CheckboxGroup>
  );
  const { rerender } = render(drawGroup(['b', 'c']));
  // "a" mounts after "b" and "c" but stands before them, so the order of mounting would give the
  // wrong neighbours.
  rerender(drawGroup(['a', 'b', 'c']));

  await user.tab();
  await user.keyboard('{ArrowDown}');
  expect(document.activeElement).toBe(box('b'));
  // From "b" the first press goes to "a", the second wraps round to "c".
  await user.keyboard('{ArrowUp}{ArrowUp}');
  expect(document.activeElement).toBe(box('c'));
  expect(box('c').checked).toBe(false);
});

it('announces only the last of two quick changes, by the text of the box', async () => {
  const user = userEvent.setup();
  render(
    <Checkbox>
      I <b>agree</b>
    </Checkbox>,
  );
  await user.click(box('I agree'));
  screen.getByText('I agree checked');
  await user.click(box('I agree'));
  // The second message must replace the first at once rather than wait behind it.
  expect(screen.queryByText('I agree checked')).toBeNull();
  screen.getByText('I agree unchecked');
  await vi.waitFor(() => expect(screen.queryByText('I agree unchecked')).toBeNull());
});
