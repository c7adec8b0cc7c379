/*
 * Renders both tablet hooks once, then moves the window across each breakpoint and compares their
 * answers.
 */
import { setWindowWidth } from '@kit/setWindowWidth';
import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useIsTablet, useIsTabletOnly } from './useIsTablet';

it('follows the window through the widths of phones, tablets and desktops', () => {
  const { result } = renderHook(() => [useIsTablet(), useIsTabletOnly()]);
  const answers = [767, 768, 1023, 1024].map((width) => {
    setWindowWidth(width);
    return result.current;
  });
  // Rows stand for 767, 768, 1023 and 1024 px; each holds the tablet answer, then the tablet-only
  // one.
  expect(answers).toEqual([
    [false, false],
    [true, true],
    [true, true],
    [true, false],
  ]);
});
