/*
 * Renders the chat button with an optional red dot, and next to it a bubble that is a button of
 * its own. An effect keyed on the dot and the tab index opens the bubble and starts the timer that
 * closes it. A click on either button ends in `onChat`, if one is given.
 */
import { useEffect, useState } from 'react';
import { ModernChat } from '@/icons/ModernChat';
import styles from './Chat.module.css';
import { DotColor } from './DotColor';
import topBarStyles from './TopBar.module.css';

export interface ChatProps {
  showChat?: boolean;
  showChatDot?: boolean;
  iconTheme?: 'black' | 'white';
  chatBubbleText?: string;
  /** A change shows the bubble again while the dot is on. */
  defaultActiveIndex?: number;
  ariaLabelForChat?: string;
  ariaLabelForChatBubble?: string;
  onChat?: () => void;
}

/**
 * In milliseconds, the unit `setTimeout` takes.
 */
const BUBBLE_DURATION = 1500;

/** The button that opens the chat, with a bubble that announces new messages for a moment. */
export function Chat({
  showChat = true,
  showChatDot = false,
  iconTheme = 'black',
  chatBubbleText = 'New Messages!',
  defaultActiveIndex = 0,
  ariaLabelForChat = 'ChatSmiley button',
  ariaLabelForChatBubble = 'Chat bubble button',
  onChat,
}: ChatProps) {
  const [showsBubble, setShowsBubble] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab shows the bubble again
  useEffect(() => {
    if (!showChatDot) return;
    setShowsBubble(true);
    const timer = setTimeout(() => setShowsBubble(false), BUBBLE_DURATION);
    // Runs before the effect starts again and on unmount. Without it, a tab change 1000 ms into a
    // bubble would let the old timer close the new one after just 500 ms.
    return () => clearTimeout(timer);
  }, [showChatDot, defaultActiveIndex]);

  // Stays below the hooks, since React needs the same hooks in the same order on each render.
  if (!showChat) return null;
  return (
    <div className={styles.bubbleWrapper}>
      <button
        type="button"
        className={styles.chatButton}
        aria-label={ariaLabelForChat}
        data-analytics-id="chatbotIcon"
        onClick={() => onChat?.()}
      >
        <ModernChat className={topBarStyles[`icon_${iconTheme}`]} width={24} height={24} aria-hidden />
        {showChatDot && <span className={topBarStyles.buttonDot} style={{ backgroundColor: DotColor.red }} />}
      </button>
      {showsBubble && (
        <button
          type="button"
          className={styles.bubbleChat}
          aria-label={ariaLabelForChatBubble}
          onClick={() => {
            // Closes the bubble ahead of its timer, whose later call then changes nothing.
            setShowsBubble(false);
            onChat?.();
          }}
        >
          {chatBubbleText}
        </button>
      )}
    </div>
  );
}
