import { act, render, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { GenericDialogOptions } from './dialogQueue';
import { GlobalComponents } from './GlobalComponents';
import { useGenericDialog } from './useGenericDialog';
import { useGlobalComponentsStore } from './useGlobalComponentsStore';
import { useLoading } from './useLoading';

const { showGenericDialog, hide, hideAll } = renderHook(useGenericDialog).result.current;
const ok = { label: 'OK', onClick: () => {} };

const queue = () => useGlobalComponentsStore.getState().pendingActionDialogs;
const titles = () => queue().map((dialog) => dialog.title);
const show = (title: string, options: Partial<GenericDialogOptions> = {}) => {
  const dialog = { title, actions: [ok], ...options };
  let queued = dialog as ReturnType<typeof showGenericDialog>;
  act(() => {
    queued = showGenericDialog(dialog);
  });
  return queued;
};

beforeEach(() => act(hideAll));

describe('the dialog queue', () => {
  it.each([
    ['the newest of a priority first', [undefined, undefined, 1000], 'cba'],
    ['urgent ones before all others', [1000, 500, 800], 'bca'],
    ['a later urgent one behind a more urgent one', [500, 800, undefined], 'abc'],
  ])('shows %s', (_, priorities, expected) => {
    for (const [place, priority] of priorities.entries()) {
      show('abc'.charAt(place), priority === undefined ? {} : { priority });
    }
    expect(titles().join('')).toBe(expected);
  });

  it('lets a pushed dialog go even before an urgent one', () => {
    show('urgent', { priority: 500 });
    act(() => useGlobalComponentsStore.getState().pushDialog({ title: 'pushed', actions: [ok] }));
    expect(titles()).toEqual(['pushed', 'urgent']);
  });

  it('shows one dialog at a time; a button closes it before its action runs', async () => {
    render(<GlobalComponents />);
    const queuedAtPress = vi.fn(() => titles());
    show('First');
    show('Second', { actions: [{ label: 'Go on', onClick: queuedAtPress }] });
    expect(screen.queryByText('First')).toBeNull();

    await userEvent.click(screen.getByText('Go on'));
    expect(queuedAtPress).toHaveReturnedWith(['First']);
    expect(screen.getByText('First')).toBeTruthy();
  });

  it('keeps a dialog without automatic dismissal until its owner hides its tag', async () => {
    render(<GlobalComponents />);
    const onClick = vi.fn();
    const { tag } = show('Upgrade', { autoDismiss: false, actions: [{ label: 'Store', onClick }] });
    show('Same tag', { tag });
    show('Other');

    await userEvent.click(screen.getByText('OK'));
    await userEvent.click(screen.getByText('OK'));
    await userEvent.click(screen.getByText('Store'));
    expect(onClick).toHaveBeenCalledOnce();
    expect(titles()).toEqual(['Upgrade']);

    show('Same tag', { tag });
    act(() => hide('unknown'));
    expect(queue()).toHaveLength(2);
    act(() => hide(tag));
    expect(queue()).toHaveLength(0);
  });

  it('answers callers that wait for a button when it is emptied, and runs no action', async () => {
    const action = vi.fn();
    const answer = new Promise((resolve) => {
      show('Continue?', {
        actions: [{ label: 'Yes', onClick: action }],
        onRemoved: () => resolve('removed'),
      });
    });
    act(hideAll);
    expect(await answer).toBe('removed');
    expect(action).not.toHaveBeenCalled();
    expect(queue()).toHaveLength(0);
  });

  it('gives buttons their look by place and number', () => {
    const typesOf = (...types: (string | undefined)[]) =>
      show('', { actions: types.map((type) => ({ ...ok, type })) }).actions.map(({ type }) => type);

    expect(typesOf(undefined)).toEqual(['overlayPrimary']);
    expect(typesOf('lightPrimary', undefined)).toEqual(['lightPrimary', 'overlayPrimary']);
    expect(typesOf(undefined, undefined, undefined)).toEqual([
      'overlaySecondary',
      'overlayPrimary',
      'lightPrimary',
    ]);
  });
});

it('one call ends the loading overlay, however often it was asked for', () => {
  render(<GlobalComponents />);
  const loading = renderHook(useLoading).result.current;
  act(() => {
    loading.show('Just a moment');
    loading.show('Nearly there');
  });
  expect(screen.getAllByText('Nearly there')).not.toHaveLength(0);

  act(loading.hide);
  expect(useGlobalComponentsStore.getState()).toMatchObject({ isLoading: false, message: undefined });
});

it('names a queued dialog by its title', async () => {
  render(<GlobalComponents />);
  act(() => void show('No connection'));
  expect(await screen.findByRole('dialog', { name: 'No connection' })).toBeTruthy();
});
