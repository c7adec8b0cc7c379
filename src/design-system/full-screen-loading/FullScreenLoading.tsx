import { type ReactNode, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { AnimationPlayer } from '../animation/AnimationPlayer';
import { ScreenReaderAnnouncer } from '../announcer/ScreenReaderAnnouncer';
import { getPageRoot } from '../overlay/pageRoot';
import { readText } from '../text/readText';
import styles from './FullScreenLoading.module.css';
import { fullScreenLoadingAnimation } from './fullScreenLoadingAnimation';
import { useLoadingAnnouncement } from './useLoadingAnnouncement';

export interface FullScreenLoadingProps {
  loading: boolean;
  /** Shown under the animation, and announced unless there is a start text. */
  message?: ReactNode;
  className?: string;
  /** Draws at the end of the page's root, where the page around it cannot clip it. */
  appendToRoot?: boolean;
  /** The scope of the caller's own style sheet, for a layer at the root. */
  prefixClassName?: string;
  enableAnnouncements?: boolean;
  announcementPriority?: 'polite' | 'assertive';
  loadingStartAnnouncementText?: string;
  loadingEndAnnouncementText?: string;
}

/** Covers the whole screen, dialogs included, while something loads. */
export function FullScreenLoading({
  loading,
  message,
  className,
  appendToRoot = false,
  prefixClassName = '',
  enableAnnouncements = true,
  announcementPriority = 'polite',
  loadingStartAnnouncementText,
  loadingEndAnnouncementText,
}: FullScreenLoadingProps) {
  const container = useRootContainer(appendToRoot, prefixClassName);
  const announcement = useLoadingAnnouncement({
    loading,
    enabled: enableAnnouncements,
    startText: loadingStartAnnouncementText || readText(message) || 'Loading started',
    endText: loadingEndAnnouncementText || 'Loading completed',
  });
  const announcer = <ScreenReaderAnnouncer message={announcement} priority={announcementPriority} />;

  const layer = loading ? (
    <div className={[styles.loading, className].filter(Boolean).join(' ')}>
      <AnimationPlayer className={styles.animationWrapper} animationData={fullScreenLoadingAnimation} />
      {message && <div role="status">{message}</div>}
      {announcer}
    </div>
  ) : (
    announcer
  );
  return container ? createPortal(layer, container) : layer;
}

/** @public The name under which other hosts of the design system know it. */
export { FullScreenLoading as Loading };

function useRootContainer(appendToRoot: boolean, className: string): HTMLElement | undefined {
  const [container, setContainer] = useState<HTMLElement>();
  useLayoutEffect(() => {
    if (!appendToRoot) return;
    const element = document.createElement('div');
    element.className = className;
    getPageRoot().append(element);
    setContainer(element);
    return () => {
      element.remove();
      setContainer(undefined);
    };
  }, [appendToRoot, className]);
  return container;
}
