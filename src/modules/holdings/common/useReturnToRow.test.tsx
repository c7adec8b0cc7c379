import { render, renderHook, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { popOverlay, pushOverlay } from '@/design-system/overlay/overlayStack';
import { useReturnToRow } from './useReturnToRow';

const nextFrame = () => new Promise(requestAnimationFrame);

it('returns to the row that led to the page, unless a dialog lies over both', async () => {
  // The test environment lacks it.
  vi.stubGlobal('CSS', { escape: (name: string) => name });
  render(
    <>
      <button type="button" data-product="CASH:1">
        row
      </button>
      <div role="dialog" tabIndex={-1} />
    </>,
  );
  const dialog = screen.getByRole('dialog');
  const openPage = () => renderHook(() => useReturnToRow({ productCategory: 'CASH', id: '1' }));

  const page = openPage();
  dialog.focus();
  pushOverlay(dialog);
  page.unmount();
  await nextFrame();
  expect(document.activeElement).toBe(dialog);

  popOverlay(dialog);
  openPage().unmount();
  await nextFrame();
  expect(document.activeElement).toBe(screen.getByText('row'));
});
