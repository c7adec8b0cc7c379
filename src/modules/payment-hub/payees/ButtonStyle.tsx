/*
 * Draws one action of a payee as a text button. The variant picks a class, while the position
 * picks the custom property that carries the action's colour to the stylesheet.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { type MyPayeeQuickAction, QuickActionPosition, QuickActionVariant } from '../records/payeeRecords';
import styles from './MyPayeeDetail.module.css';

/** A text action keeps the plain look. */
const QuickActionVariantMapping: Partial<Record<QuickActionVariant, string>> = {
  [QuickActionVariant.OUTLINE_PRIMARY]: styles.outlinePrimaryAction,
  [QuickActionVariant.LIGHT_PRIMARY]: styles.lightPrimaryAction,
};

/**
 * The key is the name of a CSS custom property, so an action at the bottom left sets
 * --bottomLeftActionColor and leaves the other two alone.
 */
const QuickActionColorMapping = {
  [QuickActionPosition.BOTTOM_LEFT]: '--bottomLeftActionColor',
  [QuickActionPosition.BOTTOM_RIGHT]: '--bottomRightActionColor',
  [QuickActionPosition.TOP_RIGHT]: '--topRightActionColor',
};

interface ButtonStyleProps {
  className?: string;
  quickAction: MyPayeeQuickAction | undefined;
  onClick: () => void;
}

/** A button in the look that the back end chose for it. */
export function ButtonStyle({ className, quickAction, onClick }: ButtonStyleProps) {
  // The caller may pass the result of a search that found nothing; no button is drawn then.
  if (!quickAction) return null;
  const { variant = QuickActionVariant.TEXT, position, color, title } = quickAction;
  return (
    <button
      type="button"
      className={joinClasses(styles.quickAction, QuickActionVariantMapping[variant], className)}
      style={{ [QuickActionColorMapping[position]]: color }}
      onClick={onClick}
    >
      {title}
    </button>
  );
}
