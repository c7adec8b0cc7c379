/*
 * Draws the buttons, times and slider that lie over a playing video. The parts take no callbacks:
 * they read the state of the surrounding player from its context and act on that player, so they
 * work only when rendered inside a MediaPlayer. Full screen is the one fact handed in from
 * outside, and it changes the styling of the bottom row alone.
 */
import {
  Controls,
  Gesture,
  MuteButton,
  PlayButton,
  Time,
  TimeSlider,
  Tooltip,
  type TooltipPlacement,
  useMediaState,
} from '@vidstack/react';
import type { ReactElement } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { MutePretty } from '@/icons/MutePretty';
import { PauseFilled } from '@/icons/PauseFilled';
import { PlayFilled } from '@/icons/PlayFilled';
import { UnmutePretty } from '@/icons/UnmutePretty';
import discStyles from '../PlayButton.module.css';
import styles from './VideoLayout.module.css';

interface WithTooltipProps {
  text: string;
  placement: TooltipPlacement;
  children: ReactElement;
}

/**
 * With asChild the trigger merges its props into the child instead of adding a button around it,
 * so the child must be a single element that accepts them.
 */
function WithTooltip({ text, placement, children }: WithTooltipProps) {
  return (
    <Tooltip.Root>
      <Tooltip.Trigger asChild>{children}</Tooltip.Trigger>
      <Tooltip.Content className={styles.tooltip} placement={placement} offset={6}>
        {text}
      </Tooltip.Content>
    </Tooltip.Root>
  );
}

/**
 * Follows "paused" and not "playing": while a started video waits for data, the button goes on
 * offering Pause.
 */
function Play({ className = styles.button }: { className?: string }) {
  const isPaused = useMediaState('paused');
  return (
    <WithTooltip text={isPaused ? 'Play' : 'Pause'} placement="top start">
      <PlayButton className={className}>{isPaused ? <PlayFilled /> : <PauseFilled />}</PlayButton>
    </WithTooltip>
  );
}

function PlayCenter() {
  return <Play className={joinClasses(discStyles.button, discStyles.large, styles.center)} />;
}

/**
 * A volume of zero is as silent as muting but leaves "muted" false, so the icon looks at both
 * states.
 */
function Mute() {
  const isMuted = useMediaState('muted');
  const volume = useMediaState('volume');
  return (
    <WithTooltip text={isMuted ? 'Unmute' : 'Mute'} placement="top end">
      <MuteButton className={joinClasses(styles.button, styles.pill)}>
        {isMuted || volume === 0 ? <MutePretty /> : <UnmutePretty />}
      </MuteButton>
    </WithTooltip>
  );
}

function TimeGroup() {
  return (
    <div className={styles.times}>
      <Time type="current" />/<Time type="duration" />
    </div>
  );
}

/**
 * Two fills share one track: Progress shows how much is buffered, TrackFill how much has been
 * played.
 */
function ProgressBar() {
  return (
    <TimeSlider.Root className={styles.slider}>
      <TimeSlider.Track className={styles.track}>
        <TimeSlider.Progress className={styles.buffered} />
        <TimeSlider.TrackFill className={styles.played} />
      </TimeSlider.Track>
      <TimeSlider.Thumb className={styles.thumb} />
      {/* The library's own preview places itself a frame later, and fails when the player has gone by then. */}
      <div className={styles.tooltip}>
        <TimeSlider.ChapterTitle />
        <TimeSlider.Value />
      </div>
    </TimeSlider.Root>
  );
}

/** The controls over a video. On a touch screen a tap shows and hides them; elsewhere they follow the pointer. */
export function VideoLayout({ isFullScreen }: { isFullScreen: boolean }) {
  // The gesture is a sibling of the controls, not their child, so it is still there to bring them
  // back once they are hidden.
  return (
    <>
      <Gesture className={styles.gesture} event="pointerup" action="toggle:controls" />
      <Controls.Root className={styles.controls}>
        <PlayCenter />
        <Controls.Group className={joinClasses(styles.bottom, isFullScreen && styles.centred)}>
          <div className={styles.pill}>
            <Play />
            <TimeGroup />
          </div>
          <ProgressBar />
          <Mute />
        </Controls.Group>
      </Controls.Root>
    </>
  );
}
