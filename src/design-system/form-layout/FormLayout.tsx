/*
 * Assembles a page frame from three records: header, content and footer. The chosen design preset
 * supplies defaults for the content and footer records, and the caller's entries override them.
 * The merged footer goes to a mobile and a desktop version, which are both rendered and share
 * `FooterButtons`. The width is read here to choose the progress bar and the header's progress
 * class.
 */
import type { CSSProperties, ReactNode } from 'react';
import { breakpoints } from '../responsive/breakpoints';
import { useMediaQuery } from '../responsive/useMediaQuery';
import { joinClasses } from '../styles/joinClasses';
import { BubbleCornerCard } from './BubbleCornerCard';
import { FooterButtons } from './FooterButtons';
import styles from './FormLayout.module.css';
import { FormLayoutHeader } from './FormLayoutHeader';
import {
  FOOTER_DESIGN_PRESETS,
  type FormLayoutContentRecord,
  type FormLayoutFooterRecord,
  type FormLayoutHeaderRecord,
} from './formLayoutRecords';
import { ProgressBar } from './ProgressBar';

export interface FormLayoutProps {
  /**
   * The form itself, placed in the scrolling part of the card.
   */
  children?: ReactNode;
  className?: string;
  header?: FormLayoutHeaderRecord;
  content?: FormLayoutContentRecord;
  footer?: FormLayoutFooterRecord;
  /** How the footer looks where its record says nothing else. */
  footerDesignStyle?: keyof typeof FOOTER_DESIGN_PRESETS;
  /** Replaces the whole header. */
  customHeader?: ReactNode;
  /** Gives the desktop sidebar half of the screen. */
  isResultPage?: boolean;
}

/**
 * Pixels the desktop progress bar leaves out of its width: at 1280, half filled means half of
 * 1040, which is 520.
 */
const SIDEBAR_WIDTH = 240;

/** The frame of forms, steps and result pages: header, scrolling card, actions and progress. */
export function FormLayout({
  children,
  className,
  header = {},
  content,
  footer,
  footerDesignStyle = 'pill',
  customHeader,
  isResultPage = false,
}: FormLayoutProps) {
  // The style sheet draws the sidebar by the width alone, on the phone app's tablets too.
  const hasSidebar = useMediaQuery({ minWidth: breakpoints.desktop });
  // Picks defaults by design name; an unset `footerDesignStyle` means "pill".
  const preset = FOOTER_DESIGN_PRESETS[footerDesignStyle];
  // Later spreads win, so the caller's content overrides the preset. An entry given as undefined
  // also overrides it, and then the defaults 0 and 50 apply. What is left in `card` supplies the
  // class name and the corner setting.
  const { progressPercent = 0, contentGap = 50, ...card } = { ...preset.content, ...content };
  // The class is taken out of the record because it has to be joined with the layout's own classes
  // and passed under another name.
  const { className: headerClassName, ...headerRecord } = header;
  // An empty `ctas` array is truthy, so it still draws the footers, just without buttons. The
  // caller's record is asked, not the merged one.
  const hasFooter = Boolean(footer?.ctas || footer?.customContent);
  // Here the length counts, so the same empty array adds no bottom padding: `ctas: []` gives a
  // footer but no room reserved for it.
  const hasFooterContent = Boolean(footer?.ctas?.length || footer?.customContent);
  // Overrides the preset entry by entry; as above, an explicit undefined wipes out the preset's
  // value.
  const footerRecord = { ...preset.footer, ...footer };

  return (
    <div className={joinClasses(styles.container, className)}>
      <div
        className={joinClasses(
          styles.innerContainer,
          hasFooterContent && styles.innerContainerPaddingBottom,
          isResultPage && styles.innerContainerResultPage,
        )}
      >
        {customHeader || (
          <FormLayoutHeader
            {...headerRecord}
            headerClassName={joinClasses(
              styles.header,
              progressPercent > 0 && !hasSidebar && styles.headerWithProgress,
              headerClassName,
            )}
          />
        )}
        <section className={joinClasses(styles.content, card.className)}>
          <BubbleCornerCard scrollable growContent hideCornerBubble={card.hideCornerBubble}>
            <div
              className={styles.contentContainer}
              style={{ '--content-gap': `${contentGap}px` } as CSSProperties}
              // biome-ignore lint/a11y/noNoninteractiveTabindex: what scrolls must be reachable by keyboard
              tabIndex={0}
            >
              {children}
            </div>
          </BubbleCornerCard>
          {hasFooter && <MobileFooter {...footerRecord} />}
          {hasFooter && <DesktopFooter {...footerRecord} />}
          {hasSidebar && progressPercent > 0 ? (
            <>
              <div className={styles.progressBarDesktop}>
                {/* Beside the sidebar the bar always looks half filled. */}
                <ProgressBar
                  percent={50}
                  reportedPercent={progressPercent}
                  widthOffset={SIDEBAR_WIDTH}
                  isDesktop
                />
              </div>
              <div className={styles.progressMask} />
            </>
          ) : (
            <div className={styles.progressBarWrapper}>
              <ProgressBar percent={progressPercent} />
            </div>
          )}
        </section>
      </div>
    </div>
  );
}

/**
 * Rendered beside the desktop footer at each width, so `customContent` is mounted twice, each copy
 * with its own state; fixed ids inside it would occur twice. The variant decides whether the
 * buttons sit in a second corner card or in a plain container.
 */
function MobileFooter({
  ctas,
  customContent,
  variant,
  cornerCardTheme,
  hideCornerBubble,
  enableBottomSafeArea,
  isLoading,
}: FormLayoutFooterRecord) {
  // Missing actions compare as undefined with 1 and give false, so a footer with custom content
  // alone gets no single-button styling.
  const isSingleCta = ctas?.length === 1;
  const safeAreaClass = enableBottomSafeArea && styles.footerBottomSafeArea;
  // Shared by both branches. `isSingleCta` is added for the plain buttons alone, as the corner
  // card handles a single action by its padding.
  const buttons = { ctas, variant, cornerCardTheme, isLoading };

  return (
    <div className={styles.footerMobileWrapper}>
      {variant === 'cornerCard' ? (
        <BubbleCornerCard
          variant={cornerCardTheme}
          hideCornerBubble={hideCornerBubble}
          className={styles.biggerTopLeftRadius}
        >
          <div
            className={joinClasses(
              styles.footerButtonsMobileContainer,
              styles.footerMobileContainerV1,
              isSingleCta && styles.biggerPaddingTop,
              safeAreaClass,
            )}
          >
            <FooterButtons {...buttons} />
            {customContent}
          </div>
        </BubbleCornerCard>
      ) : (
        <div
          className={joinClasses(
            styles.footerButtonsMobileContainer,
            styles.footerMobileContainerV2,
            isSingleCta && styles.footerMobileContainerV2SingleButton,
            safeAreaClass,
          )}
        >
          <FooterButtons {...buttons} isSingleCta={isSingleCta} />
          {customContent}
        </div>
      )}
    </div>
  );
}

/**
 * Leaves out the card theme, since `FooterButtons` uses the light palette from the desktop width
 * on whatever the theme is. It passes no `isSingleCta` either, so a lone button keeps the ordinary
 * styling here.
 */
function DesktopFooter({ ctas, customContent, variant, isLoading }: FormLayoutFooterRecord) {
  return (
    <div className={styles.footerDesktopWrapper}>
      <div className={styles.footerDesktopContainer}>
        <FooterButtons ctas={ctas} variant={variant} isLoading={isLoading} />
        {customContent}
      </div>
    </div>
  );
}
