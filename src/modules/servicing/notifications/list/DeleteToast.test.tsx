import { renderInServicing } from '@kit/renderInServicing';
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, it } from 'vitest';
import { DeleteToast } from './DeleteToast';

function List() {
  const [count, setCount] = useState(2);
  return (
    <>
      <DeleteToast count={count} />
      <button type="button" onClick={() => setCount(0)}>
        Later
      </button>
    </>
  );
}

it('keeps its words until it has faded', () => {
  renderInServicing(<List />);
  const toast = screen.getByRole('status');
  fireEvent.click(screen.getByRole('button'));
  expect(toast.textContent).toBe('Notifications Deleted');
  fireEvent.transitionEnd(toast);
  expect(toast.textContent).toBe('');
});
