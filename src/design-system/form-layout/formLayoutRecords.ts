import type { CSSProperties, ReactNode } from 'react';
import type { ButtonSize } from '../button/Button';

/** One call to action in a form's footer. */
export interface FormLayoutCta {
  label: ReactNode;
  onClick?: () => void;
  /** The palette; the last button of a "clean" footer keeps its own. */
  variant?: string;
  size?: ButtonSize;
  leftIcon?: ReactNode;
  /** Takes the default icon of a corner card's button away. */
  hideIcon?: boolean;
  isDisabled?: boolean;
  className?: string;
  customStyle?: CSSProperties;
}

export interface FormLayoutHeaderRecord {
  /** Stands below the header's row, in the sidebar on desktops. */
  customContent?: ReactNode;
  /** Names the page in the header's buttons, as in "Back: Statements". */
  label?: string | null;
  className?: string | null;
  title?: ReactNode;
  /** Class of the title on phones. */
  titleClassName?: string;
  /** The title on desktops, where it differs. */
  sideBarTitle?: ReactNode;
  leadingIcon?: ReactNode;
  trailingIcon?: ReactNode;
  /** One step back in the browser's history unless given. */
  leadingAction?: () => void;
  trailingAction?: () => void;
  enableLeadingButton?: boolean;
  enableTrailingButton?: boolean;
  /** The next three are shown on desktops only. */
  showLogo?: boolean;
  customLogo?: ReactNode;
  customSidebarContent?: ReactNode;
}

export interface FormLayoutContentRecord {
  className?: string | null;
  /** How far the client is in the flow, 0 to 100. */
  progressPercent?: number;
  /** Space between the children, in px. */
  contentGap?: number;
  hideCornerBubble?: boolean;
}

export interface FormLayoutFooterRecord {
  ctas?: readonly FormLayoutCta[];
  /** Stands after the buttons. */
  customContent?: ReactNode;
  isLoading?: boolean;
  variant?: 'cornerCard' | 'clean';
  cornerCardTheme?: 'light' | 'dark';
  hideCornerBubble?: boolean;
  enableBottomSafeArea?: boolean;
}

interface FooterDesignPreset {
  content: FormLayoutContentRecord;
  footer: FormLayoutFooterRecord;
}

/** The two looks of a form's end: a dark corner card, or buttons on the form's own ground. */
export const FOOTER_DESIGN_PRESETS = {
  curved: {
    content: { hideCornerBubble: true },
    footer: { variant: 'cornerCard', cornerCardTheme: 'dark', hideCornerBubble: false },
  },
  pill: {
    content: { hideCornerBubble: true },
    footer: { variant: 'clean' },
  },
} as const satisfies Record<string, FooterDesignPreset>;
