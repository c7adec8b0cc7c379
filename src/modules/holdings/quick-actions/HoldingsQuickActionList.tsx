/*
 * Draws quick actions as tiles and tells analytics which offers among them were shown. One cut at
 * five decides everything: what stands in the first list, what goes under the toggle, and which
 * offers count as seen while the rest is folded. Both lists draw their tiles through the same
 * function, so position, colour and click behave alike in each. Whether the rest is open is state
 * of the list; the toggle only reports its tap and asks for the change.
 */
import { useEffect, useEffectEvent, useId, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Events } from '@/analytics/AnalyticsConstants';
import { useAnalytics } from '@/analytics/AnalyticsContext';
import { ActionButton } from '@/design-system/button/ActionButton';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useBuildAdobeAnalyticsData } from '@/modules/shared/offer-feedback/useBuildAdobeAnalyticsData';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { buildCommonAnalyticsId, useTracking } from '@/services/tracking/useTracking';
import { Expandable } from '../common/Expandable';
import { NamedIcon } from '../common/NamedIcon';
import type { QuickActionHandler, QuickActionItem, QuickActionPlace } from '../model/QuickActionItem';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import styles from './HoldingsQuickActionList.module.css';
import { isOpenToManagers } from './homeQuickActions';

interface HoldingsQuickActionListProps {
  actionList?: readonly QuickActionItem[];
  clickQuickAction: QuickActionHandler;
  analyticsInfo?: QuickActionPlace | undefined;
  isRMUser?: boolean;
}

/** What phones show before "More". */
const FIRST_COUNT = 5;
/**
 * One shared array, so a list left out keeps its identity between renders. A fresh [] as the
 * default would change the memo's input and rerun the impression effect on each render.
 */
const NO_ACTIONS: readonly QuickActionItem[] = [];

/** Quick actions as tiles. Phones fold what is more than five. */
export function HoldingsQuickActionList({
  actionList = NO_ACTIONS,
  clickQuickAction,
  analyticsInfo,
  isRMUser = false,
}: HoldingsQuickActionListProps) {
  const isTablet = useIsTablet();
  // Five actions on a phone still stand open without a toggle. Six give five tiles, the toggle,
  // and one folded tile.
  const isFoldable = !isTablet && actionList.length > FIRST_COUNT;
  const [isExpanded, setExpanded] = useState(false);
  const moreId = useId();
  const isFolded = isFoldable && !isExpanded;
  // The effect behind this reruns whenever it gets another array, and slice makes a new one at
  // each call. Without the memo, any render while folded would report the same offers again.
  useImpressions(
    useMemo(() => (isFolded ? actionList.slice(0, FIRST_COUNT) : actionList), [isFolded, actionList]),
  );

  // The index is the position in the whole list, not in the part being drawn, as it goes into the
  // analytics id. An icon that starts with "http" or "/" is used as an image address, anything
  // else as the name of an icon.
  const drawTile = (item: QuickActionItem, index: number) => {
    const analyticsId = buildCommonAnalyticsId({ ...analyticsInfo, index });
    // Only the look changes: a greyed tile can still be tapped and calls the same handler, which
    // is how a manager gets an explanation instead of silence.
    const isRestricted = isRMUser && !isOpenToManagers(item);
    return (
      <li key={item.title}>
        <ActionButton
          variant="quickAction"
          className={joinClasses(isRestricted && styles.disabledItem)}
          actionLabel={item.title}
          actionBgColor={isRestricted ? '#EEEEEE' : item.color}
          {...(/^(http|\/)/i.test(item.icon)
            ? { iconUrl: item.icon }
            : { icon: <NamedIcon name={item.icon} aria-hidden /> })}
          data-analytics-id={analyticsId}
          onClick={() => clickQuickAction(item, analyticsId)}
        />
      </li>
    );
  };

  if (!isFoldable) {
    // Only reached when nothing is folded. Three tiles on a phone are centred, exactly five are
    // not, and a tablet centres any number.
    const isOneRow = isTablet || actionList.length < FIRST_COUNT;
    return (
      <ul className={isOneRow ? styles.alignCenter : styles.quickActionContainer}>
        {actionList.map(drawTile)}
      </ul>
    );
  }
  // The toggle is the last cell of the first list. The second list counts on from there, so its
  // first tile gets index 5 and no analytics index comes twice.
  return (
    <>
      <ul className={joinClasses(styles.quickActionContainer, styles.threeColumns)}>
        {actionList.slice(0, FIRST_COUNT).map(drawTile)}
        <li>
          <MoreToggle isExpanded={isExpanded} controls={moreId} onToggle={() => setExpanded(!isExpanded)} />
        </li>
      </ul>
      <Expandable id={moreId} isExpanded={isExpanded} className={styles.more}>
        <ul className={joinClasses(styles.quickActionContainer, styles.threeColumns)}>
          {actionList.slice(FIRST_COUNT).map((item, index) => drawTile(item, index + FIRST_COUNT))}
        </ul>
      </Expandable>
    </>
  );
}

interface MoreToggleProps {
  isExpanded: boolean;
  /** Id of what it unfolds. */
  controls: string;
  onToggle: () => void;
}

function MoreToggle({ isExpanded, controls, onToggle }: MoreToggleProps) {
  const { t } = useTranslation();
  const { getCtaPosition } = useAnalytics();
  const { trackImmediate } = useTracking();
  const { reportLog } = useHoldingsReportLog();
  const label = t(isExpanded ? 'pages.common.less' : 'pages.common.more');
  // Carries the state before the tap: "holdings_quick_actions_false" while folded,
  // "holdings_quick_actions_true" once open.
  const analyticsId = `holdings_quick_actions_${isExpanded}`;
  return (
    <ActionButton
      variant="quickAction"
      className={joinClasses(styles.toggle, isExpanded && styles.btnExpand)}
      icon={<CaretDown color="var(--nalvo-blue-100)" aria-hidden />}
      actionLabel={label}
      actionBgColor="transparent"
      aria-expanded={isExpanded}
      aria-controls={controls}
      data-analytics-id={analyticsId}
      onClick={() => {
        // Tracked before toggling, so the label and the position belong to the button as the
        // client tapped it.
        const customLinkPosition = getCtaPosition?.(analyticsId);
        trackImmediate(Events.CTA_CLICK, { customLinkText: label, customLinkPosition }, reportLog);
        onToggle();
      }}
    />
  );
}

/** Tells of each offer among the actions that it was seen. */
function useImpressions(shown: readonly QuickActionItem[]): void {
  const { reportLog } = useHoldingsReportLog();
  const { trackDebounced } = useTracking();
  const { addFeedbackToQueue } = useOffersFeedback();
  const { buildOffersItemImpressionTrackData } = useBuildAdobeAnalyticsData();

  // An effect event sees the latest tracking functions without being a dependency. Were they
  // dependencies of the effect, a new function from any of those hooks would report the offers
  // again.
  const report = useEffectEvent((item: QuickActionItem) => {
    addFeedbackToQueue(OutcomeValue.IMPRESSION, item.feedback);
    trackDebounced(...buildOffersItemImpressionTrackData(item), reportLog);
  });
  useEffect(() => {
    for (const item of shown) if (item.feedback) report(item);
  }, [shown]);
}
