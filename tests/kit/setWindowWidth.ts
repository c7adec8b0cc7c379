import { act } from '@testing-library/react';
import { onTestFinished } from 'vitest';

/** Gives the window that width until the test ends. */
export function setWindowWidth(width: number): void {
  const before = window.innerWidth;
  onTestFinished(() => {
    window.innerWidth = before;
  });
  act(() => {
    window.innerWidth = width;
    window.dispatchEvent(new Event('resize'));
  });
}
