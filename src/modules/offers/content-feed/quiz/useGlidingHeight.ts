import { useLayoutEffect, useRef } from 'react';
import { ANIMATION_DURATION } from './quizRules';

/**
 * An automatic height cannot be animated. After `hold`, a box follows the height of its content in pixels at every
 * change of the step, and is automatic again when that has rested.
 */
export function useGlidingHeight(step: string) {
  const boxRef = useRef<HTMLDivElement>(null);
  const contentRef = useRef<HTMLDivElement>(null);
  const hold = () => boxRef.current?.style.setProperty('height', `${contentRef.current?.offsetHeight}px`);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the step stands for the content
  useLayoutEffect(() => {
    const box = boxRef.current;
    if (!box?.style.height) return;
    hold();
    // A little longer than a move, whose end is the next step.
    const rest = setTimeout(() => box.style.removeProperty('height'), ANIMATION_DURATION + 100);
    return () => clearTimeout(rest);
  }, [step]);

  return { boxRef, contentRef, hold };
}
