/*
 * Works out whether a group's card is open and what a press on it does. The client's wish is kept
 * in the store as true, false or undefined for not yet chosen, and a lock overrides it. A press on
 * a locked card leads to the one-time password; back on the home, the effect below opens that card
 * once its accounts have arrived.
 */
import { useEffect } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useBuildAdobeAnalyticsData } from '@/modules/shared/offer-feedback/useBuildAdobeAnalyticsData';
import { useTracking } from '@/services/tracking/useTracking';
import type { ProductGroupItem } from '../model/ProductData';
import { isAccountGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { useGroupAccounts } from './useGroupAccounts';
import { noteDeparture, useReturnToCard } from './useReturnToCard';

/** Opens and closes a card. The groups whose accounts are listed stay closed until the one-time password is typed. */
export function useHoldingCard(item: ProductGroupItem) {
  const { productGroup } = item;
  const analyticsId = `product_group_${productGroup}`;
  const otpValidated = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.otpValidated);
  const isListed = isAccountGroup(productGroup);
  const isLocked = isListed && !otpValidated;
  const wish = useProductDataStore((state) => state.groupExpanded[productGroup]);
  // An undefined wish counts as closed, and a stored true does not open a card that is locked.
  const isExpanded = wish === true && !isLocked;
  const headerRef = useReturnToCard(productGroup, isExpanded);

  const { trackImmediate } = useTracking();
  const { buildClickTrackData } = useBuildAdobeAnalyticsData();

  // Also used when the card opens by itself, so that opening is tracked like a click.
  const setExpanded = (expanded: boolean) => {
    useProductDataStore.getState().setGroupExpanded(productGroup, expanded);
    const title = `${productGroup} is ${expanded ? 'expanded' : 'collapsed'}`.toLowerCase();
    trackImmediate(...buildClickTrackData({ title }, analyticsId));
  };

  const activate = () => {
    useProductDataStore.getState().setProductGroup(item);
    if (isLocked) {
      // What he chose on an earlier visit must not keep the card closed.
      useProductDataStore.getState().setGroupExpanded(productGroup, undefined);
      // Must come before the page is left, because the card drawn afterwards reads this note when
      // it mounts.
      noteDeparture(productGroup);
      // The product list page watches this flag and navigates to the password page.
      useDxaLoginStore.getState().setCommonJourneyContext({ showOtpScreen: true });
    } else {
      setExpanded(!isExpanded);
    }
  };

  // The card that led to the one-time password opens by itself, once: later the client's own choice stands.
  const isAwaited = useProductDataStore(
    ({ selectProductGroup }) => selectProductGroup.productGroup === productGroup,
  );
  const status = useProductDataStore((state) => state.groupDetailStatus[productGroup]);
  const hasAccounts = useGroupAccounts(productGroup).length > 0;
  const isArrived = status === 'loaded' || status === 'failed';
  const isToOpen = isListed && !isLocked && isAwaited && wish === undefined && isArrived;
  // Runs after each render without a dependency list, yet acts once: both branches turn the
  // undefined wish into true or false, which makes the condition false. A group loaded with 0
  // accounts is set to false and stays closed; a failed one opens, so that its error and retry can
  // be seen.
  useEffect(() => {
    if (!isToOpen) return;
    if (hasAccounts || status === 'failed') setExpanded(true);
    else useProductDataStore.getState().setGroupExpanded(productGroup, false);
  });

  return { isExpanded, analyticsId, headerRef, activate };
}
