/*
 * Draws a titled row for each block in the action list, and pressing it records where the client
 * came from and follows the block's link. A failure hides the section altogether.
 */
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { type ActionListProps, isBlock } from '../stores/InvestSectionItem';
import styles from './BottomQuickAction.module.css';
import { SectionTitle } from './SectionTitle';
import { ActionBottomSkeleton } from './skeletons';
import { RISK_RATING_ENTRY_POINT, useEntryPoint } from './useEntryPoint';

/** The ways to the client's investment profile. */
export function BottomQuickAction({ isLoading, isError, actionList = [] }: ActionListProps) {
  const follow = useFollowLink();
  const setEntryPoint = useEntryPoint();
  // Checked before loading, so an error wins if both are set.
  if (isError) return null;
  if (isLoading) return <ActionBottomSkeleton />;

  // Entries that isBlock rejects are skipped, and an empty list draws nothing.
  return actionList.filter(isBlock).map(({ header, title, description, link }) => (
    <section key={header || description}>
      <SectionTitle>{header}</SectionTitle>
      <button
        type="button"
        className={styles.row}
        data-analytics-id="investViewProfile"
        data-analytics-check="yes"
        onClick={() => {
          // Set before the link is followed, so that it is in place when the next page opens.
          setEntryPoint(RISK_RATING_ENTRY_POINT.viewYourProfile);
          follow(link);
        }}
      >
        <span>{title}</span> <span className={styles.description}>{description}</span>
      </button>
    </section>
  ));
}
