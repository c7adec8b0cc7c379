import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { useIsTablet, useIsTabletOnly } from './useIsTablet';

const initialWidth = window.innerWidth;
const setWidth = (width: number) => {
  window.innerWidth = width;
  window.dispatchEvent(new Event('resize'));
};
afterEach(() => setWidth(initialWidth));

it('follows the window through the widths of phones, tablets and desktops', () => {
  const { result } = renderHook(() => [useIsTablet(), useIsTabletOnly()]);
  const answers = [767, 768, 1023, 1024].map((width) => {
    act(() => setWidth(width));
    return result.current;
  });
  expect(answers).toEqual([
    [false, false],
    [true, true],
    [true, true],
    [true, false],
  ]);
});
