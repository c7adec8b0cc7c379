/*
 * Holds dialogs and drawers to the same behaviour by running one set of tests over both, then
 * tests how several dialogs share stacking, Escape and focus. Most tests open a panel, let the
 * fake clock run past its opening delay and then look at the focused element or at the calls of
 * the close handlers. The clock has to be moved through the helpers here, since opening and
 * removal both hang on timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, useState } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Dialog } from '../dialog/Dialog';
import { Drawer } from '../drawer/Drawer';
import { OverlayEffectsContext } from './useOverlayEffect';

/**
 * The common ground of both components; KINDS translates it into the differing prop names of each.
 */
interface OverlayProps {
  isOpen: boolean;
  name: string;
  appendToRoot?: boolean;
  closesOutside?: boolean;
  onClose?: () => void;
  children?: ReactNode;
}

const KINDS = {
  Dialog: ({ isOpen, name, closesOutside = true, children, ...others }: OverlayProps) => (
    <Dialog
      isOpen={isOpen}
      dialogAriaLabel={name}
      closeOnClickOverlay={closesOutside}
      customFooter={children}
      {...others}
    />
  ),
  Drawer: ({ isOpen, name, closesOutside = true, children, ...others }: OverlayProps) => (
    <Drawer
      show={isOpen}
      customHeader={<i />}
      title={name}
      closeOnOverlayClick={closesOutside}
      customContent={children}
      {...others}
    />
  ),
};

beforeEach(() => {
  // The fake clock also runs along with real time, so that code waiting on a timer does not hang.
  vi.useFakeTimers({ shouldAdvanceTime: true });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Wrapped in act so that state changes made by the timers are drawn before the next check.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
/**
 * The library pauses between its actions by timer, and those pauses have to pass on the fake
 * clock.
 */
const setUp = () => userEvent.setup({ advanceTimers: vi.advanceTimersByTime });

describe.each(Object.entries(KINDS))('%s', (_kind, Overlay) => {
  // Keeps the open state as a real owner would, with a button that opens the panel and so is the
  // place the focus should return to.
  function Page({ children }: { children?: ReactNode }) {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <>
        <button type="button" onClick={() => setIsOpen(true)}>
          Open
        </button>
        <Overlay isOpen={isOpen} name="Panel" appendToRoot onClose={() => setIsOpen(false)}>
          {children}
        </Overlay>
      </>
    );
  }

  it('slides in after 50 ms and is gone 200 ms after it closes', async () => {
    // Stops the clock from running by itself; otherwise a slow machine could pass the limits
    // before they are checked.
    vi.useFakeTimers({ shouldAdvanceTime: false });
    const { rerender } = render(<Overlay isOpen name="Panel" />);
    const panel = screen.getByRole('dialog', { name: 'Panel' });
    // The panel is in the page before it gets the class that shows it, which gives the transition
    // a state to start from. The word boundary keeps longer class names that begin the same from
    // matching.
    expect(panel.className).not.toMatch(/__show\b/);
    await wait(50);
    expect(panel.className).toMatch(/__show\b/);

    rerender(<Overlay isOpen={false} name="Panel" />);
    expect(panel.className).not.toMatch(/__show\b/);
    // 190 and then 20 more make 210, so the removal is pinned to within 10 ms on either side of
    // 200.
    await wait(190);
    expect(panel.isConnected).toBe(true);
    await wait(20);
    expect(panel.isConnected).toBe(false);
  });

  it('tells a host that wants to know when it opens and closes', () => {
    const effects = { onOverlayOpen: vi.fn(), onOverlayClose: vi.fn() };
    const page = (isOpen: boolean) => (
      <OverlayEffectsContext value={effects}>
        <Overlay isOpen={isOpen} name="Panel" />
      </OverlayEffectsContext>
    );
    const { rerender } = render(page(true));
    expect([effects.onOverlayOpen, effects.onOverlayClose].map(({ mock }) => mock.calls.length)).toEqual([
      1, 0,
    ]);
    // The close is reported with this very draw, without waiting for the panel to leave the page.
    rerender(page(false));
    expect([effects.onOverlayOpen, effects.onOverlayClose].map(({ mock }) => mock.calls.length)).toEqual([
      1, 1,
    ]);
  });

  it('takes the focus, keeps Tab inside and gives the focus back after Escape', async () => {
    const user = setUp();
    render(
      <Page>
        <button type="button">First</button>
        <button type="button">Last</button>
      </Page>,
    );
    await user.click(screen.getByRole('button', { name: 'Open' }));
    await wait(100);
    // The panel itself holds the focus at first, so the first Tab goes to First and the second to
    // Last.
    expect(document.activeElement).toBe(screen.getByRole('dialog'));

    await user.tab();
    await user.tab();
    expect(document.activeElement?.textContent).toBe('Last');
    // From the last button Tab wraps to the first, and Shift+Tab below wraps the other way.
    await user.tab();
    expect(document.activeElement?.textContent).toBe('First');
    await user.tab({ shift: true });
    expect(document.activeElement?.textContent).toBe('Last');

    await user.keyboard('{Escape}');
    // Checked without a wait: the focus goes back as the panel closes, not when it is removed.
    expect(document.activeElement?.textContent).toBe('Open');
  });

  it('leaves the focus to content that took it, and arrow keys to their field', async () => {
    const user = setUp();
    render(
      <Page>
        {/* biome-ignore lint/a11y/noAutofocus: what is tested */}
        <input aria-label="Search" defaultValue="Hong Kong" autoFocus />
      </Page>,
    );
    await user.click(screen.getByRole('button', { name: 'Open' }));
    // Long enough for the panel's delayed opening to have taken the focus, if it were going to.
    await wait(100);
    const field = screen.getByRole('textbox');
    expect(document.activeElement).toBe(field);
    // True means that no handler prevented the default, so the arrow key still moves the caret in
    // the field.
    expect(fireEvent.keyDown(field, { key: 'ArrowDown' })).toBe(true);
    expect(document.activeElement).toBe(field);
  });

  it('closes by a press outside the panel only when asked to', async () => {
    const user = setUp();
    const close = vi.fn();
    const { rerender } = render(<Overlay isOpen name="Panel" closesOutside={false} onClose={close} />);
    const panel = screen.getByRole('dialog');
    // The panel lies inside its backdrop, so a press on the panel bubbles up to it and has to be
    // told from a press on the backdrop itself.
    const backdrop = panel.parentElement as HTMLElement;
    await user.click(backdrop);
    expect(close).not.toHaveBeenCalled();

    rerender(<Overlay isOpen name="Panel" onClose={close} />);
    await user.click(panel);
    expect(close).not.toHaveBeenCalled();
    await user.click(backdrop);
    expect(close).toHaveBeenCalledOnce();
  });
});

it('draws what opened last on top, and Escape closes that alone', async () => {
  const user = setUp();
  const close = { early: vi.fn(), late: vi.fn() };
  // Early comes first in the markup but opens second. This separates the order of opening from the
  // order of the components, which would put Late on top.
  const page = (isEarlyOpen: boolean) => (
    <>
      <Dialog
        isOpen={isEarlyOpen}
        dialogAriaLabel="Early"
        appendToRoot
        closeOnClickOverlay
        onClose={close.early}
      />
      <Dialog isOpen dialogAriaLabel="Late" appendToRoot closeOnClickOverlay onClose={close.late} />
    </>
  );
  const { rerender } = render(page(false));
  await wait(100);
  rerender(page(true));
  await wait(100);
  // The query answers in document order, so Early now stands behind Late in the page and is drawn
  // over it.
  expect(screen.getAllByRole('dialog').map((panel) => panel.ariaLabel)).toEqual(['Late', 'Early']);

  // Both dialogs would close on Escape if they were alone; only the top one may react.
  await user.keyboard('{Escape}');
  expect(close.early).toHaveBeenCalledOnce();
  expect(close.late).not.toHaveBeenCalled();
});

it('leaves the focus to the content of a dialog that opens above a frame', async () => {
  const page = (isAsking: boolean) => (
    <>
      <Dialog isOpen dialogAriaLabel="Article" customFooter={<iframe title="Text" />} />
      {/* biome-ignore lint/a11y/noAutofocus: what is tested */}
      <Dialog isOpen={isAsking} dialogAriaLabel="Verification" customFooter={<input autoFocus />} />
    </>
  );
  const { rerender } = render(page(false));
  await wait(100);
  // While a frame has the focus, the page sees the frame element as the active one. The second
  // dialog opens from this state.
  screen.getByTitle('Text').focus();
  rerender(page(true));
  await wait(100);
  // Still holds after the opening delay, so neither dialog has pulled the focus away from the
  // field.
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});

// A closed panel stays in the page for 200 ms, so 300 looks after its removal and 100 in the midst
// of its fading.
it.each([
  ['is gone', 300],
  ['is still fading', 100],
])('returns the focus past a panel that %s to whoever opened that one', async (_, delay) => {
  const page = (first: boolean, second: boolean) => (
    <>
      <button type="button">Start</button>
      <Dialog isOpen={first} appendToRoot />
      <Dialog isOpen={second} appendToRoot />
    </>
  );
  const { rerender } = render(page(false, false));
  const start = screen.getByRole('button', { name: 'Start' });
  start.focus();
  rerender(page(true, false));
  // One draw closes the first panel and opens the second, so the two overlap and the second has no
  // opener of its own outside the first.
  rerender(page(false, true));
  await wait(delay);
  // While the first is still fading there are two dialogs in the page, and the last is the one
  // just opened.
  expect(document.activeElement).toBe(screen.getAllByRole('dialog').at(-1));
  rerender(page(false, false));
  // The first panel can't take the focus back any more, so it has to go on to the button that had
  // it before either opened.
  expect(document.activeElement).toBe(start);
});
