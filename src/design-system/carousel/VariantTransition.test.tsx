/*
 * Checks in a rendered page that `customValue` reaches a function variant, that the extra styles
 * join its result, and that another key begins again.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { VariantTransition } from './VariantTransition';

it('moves each new page in from the initial state, with the caller’s styles laid over it', async () => {
  const variants = {
    initial: (from: number) => ({ opacity: from }),
    animate: { opacity: 1, transition: { duration: 0.01 } },
    exit: {},
  };
  const draw = (page: string) => (
    <VariantTransition animationKey={page} customValue={0.2} variants={variants} initialStyle={{ zIndex: 7 }}>
      {page}
    </VariantTransition>
  );
  const { rerender } = render(draw('first'));
  // This `style` object stays live, so the wait below sees the animation change it.
  const { style } = screen.getByText('first');
  expect([style.opacity, style.zIndex, style.touchAction]).toEqual(['0.2', '7', 'pan-y']);
  await waitFor(() => expect(style.opacity).toBe('1'));

  // The new key makes a new element, which is back at 0.2 although the first had reached 1.
  rerender(draw('second'));
  expect(screen.getByText('second').style.opacity).toBe('0.2');
});
