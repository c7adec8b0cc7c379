import { type ReactElement, useCallback, useLayoutEffect, useRef } from 'react';
import PullToRefresh from 'react-simple-pull-to-refresh';
import { dotLoadingAnimation as loadingdots } from '@/assets/animations/dotLoading';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import styles from './Landing.module.css';

interface PullToRefreshAreaProps {
  isPullable: boolean;
  onRefresh: () => Promise<void>;
  /** The same element at every drawing: the library forgets a drag when it changes. */
  children: ReactElement;
}

export function PullToRefreshArea({ isPullable, onRefresh, children }: PullToRefreshAreaProps) {
  const latest = useRef(onRefresh);
  useLayoutEffect(() => {
    latest.current = onRefresh;
  });

  // Until the indicator has gone, the library takes every tap for one more pull.
  const running = useRef<Promise<void>>(undefined);
  const refresh = useCallback(() => {
    running.current ??= latest.current().finally(() => {
      running.current = undefined;
    });
    return running.current;
  }, []);

  return (
    <PullToRefresh
      isPullable={isPullable}
      resistance={1}
      pullingContent=""
      refreshingContent={<AnimationPlayer className={styles.pullLoading} animationData={loadingdots} />}
      onRefresh={refresh}
    >
      {children}
    </PullToRefresh>
  );
}
