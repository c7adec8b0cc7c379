/*
 * Renders a form's header in one of two arrangements, chosen by `useIsDesktop`. Both arrangements
 * receive the same props and take out only what they use, so `label` and the button settings have
 * no effect in the sidebar, nor do the logo settings on phones. Both pass `customContent` through
 * one helper, which gives plain text its typography and leaves out the wrapper when there is
 * nothing to show.
 */
import type { ReactNode } from 'react';
import { CaretLeft } from '@/icons/CaretLeft';
import { Label } from '../label/Label';
import { useIsDesktop } from '../responsive/useIsDesktop';
import { joinClasses } from '../styles/joinClasses';
import styles from './FormLayout.module.css';
import type { FormLayoutHeaderRecord } from './formLayoutRecords';
import { ZIDevuRerur } from './ZIDevuRerur';

/**
 * `headerClassName` takes the place of the record's optional `className`, so the caller must
 * settle on a definite class before rendering.
 */
interface FormLayoutHeaderProps extends Omit<FormLayoutHeaderRecord, 'className'> {
  headerClassName: string;
}

/** The top of a form on phones, its sidebar on desktops. */
export function FormLayoutHeader({ headerClassName, ...header }: FormLayoutHeaderProps) {
  // The two arrangements are different component types, so crossing the breakpoint unmounts one
  // and mounts the other. State kept inside `customContent` starts afresh then.
  const isDesktop = useIsDesktop();
  return (
    <header className={headerClassName}>
      {isDesktop ? <SidebarContent {...header} /> : <MobileContent {...header} />}
    </header>
  );
}

type HeaderContentProps = Omit<FormLayoutHeaderProps, 'headerClassName'>;

/**
 * Without a leading button, a trailing button gets an invisible placeholder before it, which holds
 * the empty place in the row.
 */
function MobileContent({
  customContent,
  label,
  title,
  titleClassName,
  leadingIcon,
  trailingIcon,
  leadingAction = goBack,
  trailingAction,
  enableLeadingButton = true,
  enableTrailingButton = false,
}: HeaderContentProps) {
  // With the label "Statements" the buttons are named "Back: Statements" and "Menu: Statements"; a
  // null or empty label leaves plain "Back" and "Menu".
  const createName = (action: string) => (label ? `${action}: ${label}` : action);
  return (
    <>
      <div className={styles.mobileHeaderRow}>
        {enableLeadingButton && (
          <button
            type="button"
            className={leadingIcon ? undefined : styles.backButton}
            aria-label={createName('Back')}
            onClick={() => leadingAction()}
          >
            {leadingIcon || <CaretLeft width={24} height={24} color="white" aria-hidden />}
          </button>
        )}
        {!enableLeadingButton && enableTrailingButton && (
          <div className={styles.invisiblePlaceholder} aria-hidden="true" />
        )}
        {enableTrailingButton && (
          <button
            type="button"
            className={styles.menuButton}
            aria-label={createName('Menu')}
            onClick={() => trailingAction?.()}
          >
            {trailingIcon || <Dots />}
          </button>
        )}
        {title && <h1 className={joinClasses(styles.mobileHeaderRow__title, titleClassName)}>{title}</h1>}
      </div>
      <CustomContent>{customContent}</CustomContent>
    </>
  );
}

/**
 * `sideBarTitle` falls back to `title` only when it is undefined. Passing null or an empty string
 * therefore leaves the heading out on desktops while phones still show `title`.
 */
function SidebarContent({
  customContent,
  title,
  sideBarTitle = title,
  customSidebarContent,
  showLogo = true,
  customLogo,
}: HeaderContentProps) {
  return (
    <>
      {sideBarTitle && (
        <h1>
          <Label className={styles.sideBarTitle} variant="formTitle" color="zv-grey-white">
            {sideBarTitle}
          </Label>
        </h1>
      )}
      <CustomContent>{customContent}</CustomContent>
      {customSidebarContent && <div className={styles.customSidebarContent}>{customSidebarContent}</div>}
      {showLogo &&
        (customLogo ? (
          <div className={styles.customLogoWrapper}>{customLogo}</div>
        ) : (
          <ZIDevuRerur className={styles.zvLogoImage} enableVwConversion={false} aria-hidden />
        ))}
    </>
  );
}

function CustomContent({ children }: { children: ReactNode }) {
  // Returning early keeps an empty `customContent` box, with whatever spacing its class has, out
  // of the layout.
  if (!children) return null;
  const content =
    typeof children === 'string' ? (
      <div>
        <Label variant="formTitle" color="zv-white-main">
          {children}
        </Label>
      </div>
    ) : (
      children
    );
  return <div className={styles.customContent}>{content}</div>;
}

function Dots() {
  return (
    <span className={styles.dotsIcon}>
      <span className={styles.dot} />
      <span className={styles.dot} />
      <span className={styles.dot} />
    </span>
  );
}

/**
 * The history's length counts the current page too, so 1 means there is no other entry and the
 * button does nothing.
 */
function goBack(): void {
  if (window.history.length > 1) window.history.back();
}
