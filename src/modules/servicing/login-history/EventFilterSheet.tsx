/*
 * Wraps the controls of one filter in a drawer and keeps their value as a local draft. The
 * children function draws the controls from the draft and reports changes to it; the footer button
 * hands the draft to onApply, and closing is left to the parent.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/design-system/button/PillButton';
import { Drawer } from '@/design-system/drawer/Drawer';
import { cardDrawer } from '../common/dialogPlacement';
import styles from './EventFilterSheet.module.css';

interface EventFilterSheetProps<Value> {
  show: boolean;
  title: string;
  /** What each opening starts from. */
  defaultValue: Value;
  /**
   * Checked on each render against the draft; false disables the apply button.
   */
  canApply?: (value: Value) => boolean;
  onApply: (value: Value) => void;
  onClose: () => void;
  children: (value: Value, onChange: (value: Value) => void) => ReactNode;
}

/** The sheet of one filter: nothing that is chosen in it counts until it is applied. */
export function EventFilterSheet<Value>({
  show,
  title,
  defaultValue,
  canApply = () => true,
  onApply,
  onClose,
  children,
}: EventFilterSheetProps<Value>) {
  const { t } = useTranslation();
  const [draft, setDraft] = useState({ wasShown: show, value: defaultValue });
  // Adjusts state during render, so React renders again before showing the outdated draft. Opening
  // resets it to defaultValue; closing keeps the value, so the contents don't jump while the
  // drawer goes away. Recording wasShown stops the loop.
  if (draft.wasShown !== show) setDraft({ wasShown: show, value: show ? defaultValue : draft.value });
  const { value } = draft;

  return (
    <Drawer
      {...cardDrawer}
      show={show}
      title={title}
      closeOnOverlayClick
      onClose={onClose}
      customContent={
        <div className={styles.contentWrapper}>
          {children(value, (next) => setDraft({ ...draft, value: next }))}
        </div>
      }
      customFooter={
        <div className={styles.drawerFooter}>
          <PillButton
            type="button"
            variant="lightPrimary"
            size="large"
            isFullWidth
            isDisabled={!canApply(value)}
            onClick={() => onApply(value)}
          >
            {t('pages.loginSecurityReview.filters.confirmLabel')}
          </PillButton>
        </div>
      }
    />
  );
}
