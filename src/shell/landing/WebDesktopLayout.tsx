import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Bell } from '@/icons/Bell';
import { ModernChat } from '@/icons/ModernChat';
import type { BarActions } from './useBarActions';
import styles from './WebDesktopLayout.module.css';
import { WebSideNav, type WebSideNavProps } from './WebSideNav';

interface WebDesktopLayoutProps extends BarActions, WebSideNavProps {
  children: ReactNode;
  /** Draws a dark blue band behind the top bar, with the page's title on it. */
  isGradientBg?: boolean;
  pageTitle?: string;
  showTopBar?: boolean;
}

/** The frame of the tabs in a desktop browser. */
export function WebDesktopLayout({
  children,
  isGradientBg = false,
  pageTitle,
  showTopBar = true,
  showBell,
  showBellDot = false,
  onBell,
  showChat,
  showChatDot = false,
  onChat,
  ...sideNav
}: WebDesktopLayoutProps) {
  return (
    <div className={styles['web-desktop-layout']}>
      <WebSideNav {...sideNav} />
      <div className={styles['web-desktop-layout__right']}>
        {showTopBar && isGradientBg && (
          <div className={styles['web-desktop-layout__gradient-bg']} aria-hidden="true" />
        )}
        {showTopBar && (
          // biome-ignore lint/a11y/useAriaPropsSupportedByRole: it is the page's banner
          <header
            aria-label="Top navigation bar"
            className={joinClasses(styles['web-top-bar'], isGradientBg && styles['web-top-bar--gradient'])}
          >
            {isGradientBg && pageTitle && <h1 className={styles['web-top-bar__title']}>{pageTitle}</h1>}
            <div className={styles['web-top-bar__spacer']} />
            {(showBell || showChat) && (
              <div className={styles['web-top-bar__actions']}>
                {showBell && (
                  <IconButton label="Notifications" hasDot={showBellDot} onClick={onBell}>
                    <Bell width={24} height={24} aria-hidden />
                  </IconButton>
                )}
                {showChat && (
                  <IconButton label="Chat" hasDot={showChatDot} onClick={onChat}>
                    <ModernChat
                      className={styles['web-top-bar__chat-icon']}
                      width={24}
                      height={24}
                      aria-hidden
                    />
                  </IconButton>
                )}
              </div>
            )}
          </header>
        )}
        <main className={styles['web-desktop-layout__content']}>{children}</main>
      </div>
    </div>
  );
}

interface IconButtonProps {
  label: string;
  hasDot: boolean;
  onClick: (() => void) | undefined;
  children: ReactNode;
}

function IconButton({ label, hasDot, onClick, children }: IconButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      className={styles['web-top-bar__icon-btn']}
      onClick={() => onClick?.()}
    >
      <span className={styles['web-top-bar__icon-wrap']}>
        {children}
        {hasDot && <span className={styles['web-top-bar__dot']} />}
      </span>
    </button>
  );
}
