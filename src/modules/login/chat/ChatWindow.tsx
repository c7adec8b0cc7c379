import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useCaughtBack } from '@/services/navigation/useCaughtBack';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './ChatWindow.module.css';

export const CHAT_HOST_ID = 'dxo_chat';

interface ChatWindowProps {
  isOpen: boolean;
  onMinimize: () => void;
}

/** Holds the browser's chat, whose frame lives as long as the window is mounted, open or closed. */
export function ChatWindow({ isOpen, onMinimize }: ChatWindowProps) {
  const { t } = useTranslation();
  const isManager = useDxaLoginStore(({ isRMUser }) => isRMUser);
  const minimizeButton = useRef<HTMLButtonElement>(null);
  useCaughtBack(isOpen, onMinimize);

  useEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement;
    minimizeButton.current?.focus();
    return () => {
      if (opener instanceof HTMLElement) opener.focus();
    };
  }, [isOpen]);

  return (
    <div className={DXA_LOGIN_PREFIX_CLASS}>
      <section
        aria-label={t('pages.relvo.window.name')}
        className={joinClasses(
          styles.chatWindow,
          isManager ? styles.rmChatWindow : styles.clientChatWindow,
          !isOpen && styles.closed,
        )}
      >
        <button
          ref={minimizeButton}
          type="button"
          className={styles.minimize}
          aria-label={t('pages.relvo.window.minimize')}
          onClick={onMinimize}
        >
          <CaretDown width={20} height={20} color="#fff" strokeWidth={1.5} aria-hidden />
        </button>
        <div id={CHAT_HOST_ID} className={styles.host} />
      </section>
    </div>
  );
}
