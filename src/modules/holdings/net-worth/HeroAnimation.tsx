import { useEffect, useState } from 'react';
import { mergeRepeatedPictures } from '@/assets/animations/mergeRepeatedPictures';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { usePrefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { untilIdle } from '@/services/untilIdle';
import styles from './HeroCard.module.css';

const fetchIntro = async () => (await import('@/assets/animations/heroIntroAnimation')).heroIntroAnimation;
const fetchLoop = async () => (await import('@/assets/animations/heroLoopAnimation')).heroLoopAnimation;

/** The intro shows every picture of the ribbon. The loop never ends, and each picture costs a frame: it shows every other. */
const PICTURES_A_SECOND = { intro: 15, loop: 7.5 };

interface HeroAnimationProps {
  isIntroOver: boolean;
  onIntroOver: () => void;
}

/** The card's moving picture. A still stands there until the records are fetched, and for who prefers it. */
export function HeroAnimation({ isIntroOver, onIntroOver }: HeroAnimationProps) {
  const prefersStill = usePrefersReducedMotion();
  const [records, setRecords] = useState<{ intro: object; loop: object }>();

  useEffect(() => {
    if (prefersStill) return;
    let isGone = false;
    const load = async () => {
      await untilIdle();
      if (isGone) return;
      const [intro, loop] = await Promise.all([fetchIntro(), fetchLoop()]);
      if (!isGone) setRecords({ intro: mergeRepeatedPictures(intro), loop: mergeRepeatedPictures(loop) });
    };
    // Without them the still remains.
    load().catch(() => undefined);
    return () => {
      isGone = true;
    };
  }, [prefersStill]);

  return (
    <div className={joinClasses(styles.lottieWrapper, isIntroOver && styles.settled)} aria-hidden>
      {records && !prefersStill && (
        <AnimationPlayer
          key={isIntroOver ? 'second-animation' : 'first-animation'}
          className={styles.player}
          data-testid="lottie-player"
          animationData={isIntroOver ? records.loop : records.intro}
          fit="cover"
          loop={isIntroOver}
          frameRate={isIntroOver ? PICTURES_A_SECOND.loop : PICTURES_A_SECOND.intro}
          {...(!isIntroOver && { onComplete: onIntroOver })}
        />
      )}
    </div>
  );
}
