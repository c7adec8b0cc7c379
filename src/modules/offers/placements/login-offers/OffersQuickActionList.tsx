/*
 * Draws one button for each quick action and follows the action's link when it is pressed.
 */
import { ActionButton } from '@/design-system/button/ActionButton';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import type { LoginQuickAction } from '../../api';
import styles from './OffersQuickActionList.module.css';

interface OffersQuickActionListProps {
  isLoading: boolean;
  isError: boolean;
  dataList?: readonly LoginQuickAction[];
}

/**
 * Titles serve as React keys, so two actions in one list must not share a title.
 */
export function OffersQuickActionList({ isLoading, isError, dataList }: OffersQuickActionListProps) {
  const goto = useFollowLink();
  // An undefined list and an empty one both end here, which keeps an empty `ul` out of the page.
  if (isLoading || isError || !dataList?.length) return null;
  return (
    <ul className={styles.list}>
      {dataList.map(({ icon, title, color, link }) => (
        <li key={title}>
          <ActionButton
            variant="quickAction"
            iconUrl={icon}
            actionLabel={title}
            actionBgColor={color}
            onClick={() => goto(link)}
          />
        </li>
      ))}
    </ul>
  );
}
