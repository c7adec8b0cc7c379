/*
 * Wraps its children in one Motion element that runs from the `initial` to the `animate` state
 * when it mounts. The caller's styles are first merged into the variants by `layOver`, and the
 * element then gets the merged set and picks its states by name. A change of `animationKey` mounts
 * a new element and so starts the run again.
 */
import { domAnimation, LazyMotion, MotionConfig, type TargetAndTransition, type Variant } from 'motion/react';
import * as m from 'motion/react-m';
import { type CSSProperties, type ReactNode, useMemo } from 'react';

interface TransitionVariants {
  initial: Variant;
  animate: Variant;
  exit: Variant;
}

export interface VariantTransitionProps {
  children?: ReactNode;
  /** Names the animated element: another key makes a new one, which starts from the initial state. */
  animationKey?: string;
  /** Handed to variants that are functions. */
  customValue?: unknown;
  variants?: TransitionVariants;
  customStyle?: CSSProperties;
  /** Laid over the variant of the same state. */
  initialStyle?: TargetAndTransition;
  animateStyle?: TargetAndTransition;
  /**
   * Motion plays an exit only inside an AnimatePresence, which this component does not draw.
   */
  exitStyle?: TargetAndTransition;
  className?: string;
  onAnimationComplete?: () => void;
}

const DEFAULT_VARIANT_TRANSITION: TransitionVariants = {
  initial: { opacity: 0 },
  animate: { opacity: 1, transition: { duration: 0.3 } },
  exit: { opacity: 0, transition: { duration: 0.3 } },
};

/** Moves its content in. */
export function VariantTransition({
  children,
  animationKey,
  customValue,
  variants = DEFAULT_VARIANT_TRANSITION,
  customStyle,
  initialStyle,
  animateStyle,
  exitStyle,
  className,
  onAnimationComplete,
}: VariantTransitionProps) {
  const styledVariants = useMemo(() => {
    if (!initialStyle && !animateStyle && !exitStyle) return { ...variants };
    return {
      initial: layOver(variants.initial, initialStyle),
      animate: layOver(variants.animate, animateStyle),
      exit: layOver(variants.exit, exitStyle),
    };
  }, [variants, initialStyle, animateStyle, exitStyle]);

  // `domAnimation` supplies the features that the `m` element needs. For users who prefer reduced
  // motion, Motion drops transform animations, while opacity still changes.
  return (
    <LazyMotion features={domAnimation}>
      <MotionConfig reducedMotion="user">
        <m.div
          key={animationKey}
          custom={customValue}
          variants={styledVariants}
          initial="initial"
          animate="animate"
          exit="exit"
          style={{ touchAction: 'pan-y', ...customStyle }}
          className={className}
          onAnimationComplete={onAnimationComplete}
        >
          {children}
        </m.div>
      </MotionConfig>
    </LazyMotion>
  );
}

/**
 * The merge is shallow: `{ opacity: 0.5 }` over the default `animate` keeps its duration of 0.3,
 * but a `transition` in the style replaces the whole one.
 */
function layOver(variant: Variant, style: TargetAndTransition | undefined): Variant {
  if (typeof variant !== 'function') return { ...variant, ...style };
  return (...values) => {
    const target = variant(...values);
    // A string names another variant and has no properties to lay the style over.
    return typeof target === 'string' ? target : { ...target, ...style };
  };
}
