/*
 * Turns the list of actions into buttons. The footer variant chooses between curved and plain
 * buttons, the place in the list decides which one is the main action, and the theme and that rank
 * together name the palette, unless the action brings its own.
 */
import { VelmarkNoPadding } from '@/icons/VelmarkNoPadding';
import { Button } from '../button/Button';
import { CurvedButton } from '../button/CurvedButton';
import { PillButton } from '../button/PillButton';
import { useIsDesktop } from '../responsive/useIsDesktop';
import { joinClasses } from '../styles/joinClasses';
import styles from './FormLayout.module.css';
import type { FormLayoutCta, FormLayoutFooterRecord } from './formLayoutRecords';

interface FooterButtonsProps
  extends Pick<FormLayoutFooterRecord, 'ctas' | 'variant' | 'cornerCardTheme' | 'isLoading'> {
  /**
   * Affects the plain buttons alone; the curved ones do not read it.
   */
  isSingleCta?: boolean;
}

/** A form's calls to action; the last one is the main one. */
export function FooterButtons({
  ctas = [],
  variant,
  cornerCardTheme,
  isLoading = false,
  isSingleCta = false,
}: FooterButtonsProps) {
  const isDesktop = useIsDesktop();
  const isCornerCard = variant === 'cornerCard';
  // Dark needs a corner card below the desktop width whose theme is not "light"; a missing theme
  // therefore counts as dark there.
  const theme = isCornerCard && !isDesktop && cornerCardTheme !== 'light' ? 'dark' : 'light';
  const FooterButton = isCornerCard ? CornerCardButton : CleanButton;

  return ctas.map((cta, index) => {
    // With three actions index 2 is the main one; a single action is main as well.
    const isMain = index === ctas.length - 1;
    return (
      <FooterButton
        // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place, and keeps the focus when its label changes
        key={index}
        cta={cta}
        palette={cta.variant ?? `${theme}${isMain ? 'Primary' : 'Secondary'}`}
        isMain={isMain}
        isSingleCta={isSingleCta}
        isLoading={isLoading}
      />
    );
  });
}

interface FooterButtonProps {
  cta: FormLayoutCta;
  /**
   * Theme and rank joined, such as "darkSecondary", or the action's own variant.
   */
  palette: string;
  isMain: boolean;
  isSingleCta: boolean;
  isLoading: boolean;
}

/** Inside a form, only the main action submits it. */
const getButtonType = (isMain: boolean) => (isMain ? undefined : 'button');

/**
 * The loading state goes to each curved button, main or not. An own icon replaces the default one,
 * and `hideIcon` removes both.
 */
function CornerCardButton({ cta, palette, isMain, isLoading }: FooterButtonProps) {
  return (
    <CurvedButton
      type={getButtonType(isMain)}
      variant={palette}
      size={cta.size ?? 'large'}
      leftIcon={!cta.hideIcon && (cta.leftIcon ?? <VelmarkNoPadding width={19} height={14} />)}
      className={joinClasses(styles.cornerCardFooterButton, cta.className)}
      style={cta.customStyle}
      useStyleColor
      isLoading={isLoading}
      isDisabled={cta.isDisabled}
      onClick={cta.onClick}
    >
      {cta.label}
    </CurvedButton>
  );
}

/**
 * The loading state reaches the main button alone.
 */
function CleanButton({ cta, palette, isMain, isSingleCta, isLoading }: FooterButtonProps) {
  const shared = {
    type: getButtonType(isMain),
    size: cta.size ?? 'medium',
    className: joinClasses(
      styles.cleanFooterButton,
      isSingleCta && styles.singleCtaCleanFooterButton,
      !isMain && styles.paddingZeroLeft,
      cta.className,
    ),
    style: cta.customStyle,
    isDisabled: cta.isDisabled,
    onClick: cta.onClick,
  } as const;

  // The main button has a fixed palette, so an action's own `variant` changes just the others,
  // which in turn draw no left icon.
  return isMain ? (
    <PillButton {...shared} variant="lightPrimary" leftIcon={cta.leftIcon} isLoading={isLoading}>
      {cta.label}
    </PillButton>
  ) : (
    <Button {...shared} variant={palette}>
      {cta.label}
    </Button>
  );
}
