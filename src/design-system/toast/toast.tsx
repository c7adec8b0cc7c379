import type { ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { MessageType } from './MessageBox';
import { type Message, MessageList, type ToastOptions } from './MessageList';

const DEFAULT_DURATION = 4000;
const SHORTEST_DURATION = 1000;
const INTERVAL_CLEANUP_DURATION = 100;
/** One tick longer than the leaving animation, since the last tick counts as passed. */
const LEAVING_ANIMATION_DURATION = 400;
/** A page can name the element that holds the notices. */
const DEFAULT_CONTAINER_ID = 'nalvo-message-container';

/** Shows short notices from anywhere in the code, outside the application's own tree. */
class ToastManager {
  private messageContainer: HTMLElement | undefined;
  private root: Root | undefined;
  private messageQueue: Message[] = [];
  private idCounter = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  success(content: ReactNode, options?: ToastOptions): void {
    this.showMessage(content, 'success', options);
  }

  error(content: ReactNode, options?: ToastOptions): void {
    this.showMessage(content, 'error', options);
  }

  /** Removes every notice at once. */
  clear(): void {
    clearInterval(this.timer);
    this.timer = undefined;
    this.messageContainer?.remove();
    this.messageContainer = undefined;
    const { root } = this;
    this.root = undefined;
    this.messageQueue = [];
    // The caller may be an effect, and React can't take one tree down while it draws another.
    if (root) setTimeout(() => root.unmount());
  }

  private showMessage(content: ReactNode, type: MessageType, options: ToastOptions = {}): void {
    if (!this.messageContainer) {
      this.messageContainer = document.createElement('div');
      this.messageContainer.className = 'mf__css-core';
      (document.getElementById(DEFAULT_CONTAINER_ID) ?? document.body).append(this.messageContainer);
      this.root = createRoot(this.messageContainer);
      this.timer = setInterval(() => this.cleanMessages(), INTERVAL_CLEANUP_DURATION);
    }
    this.idCounter += 1;
    const expire = Date.now() + readDuration(options.duration);
    this.messageQueue = [...this.messageQueue, { id: this.idCounter, content, type, options, expire }];
    this.renderMessages();
  }

  private cleanMessages(): void {
    const now = Date.now();
    const hasExpired = ({ expire }: Message) => now >= expire;
    if (!this.messageQueue.some(hasExpired)) return;

    const leaveUntil = now + LEAVING_ANIMATION_DURATION - INTERVAL_CLEANUP_DURATION;
    this.messageQueue = this.messageQueue
      .filter((message) => !(message.isLeaving && hasExpired(message)))
      .map((message) =>
        hasExpired(message) ? { ...message, isLeaving: true, expire: leaveUntil } : message,
      );

    if (this.messageQueue.length > 0) this.renderMessages();
    else this.clear();
  }

  private renderMessages(): void {
    this.root?.render(<MessageList messages={this.messageQueue} />);
  }
}

function readDuration(duration: unknown): number {
  if (typeof duration !== 'number' || Number.isNaN(duration)) return DEFAULT_DURATION;
  return Math.max(duration, SHORTEST_DURATION);
}

export const toast = new ToastManager();
