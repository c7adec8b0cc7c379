/*
 * Lays a scrolling panel of widgets and offer links beneath a card of actions. The card reports
 * its height through a setter, and the scroll wrapper receives that height negated.
 */
import { useState } from 'react';
import frame from '../common/landingFrame.module.css';
import { ScrollWrap } from '../common/ScrollWrap';
import { ActionCard } from './ActionCard';
import styles from './BuiltInLanding.module.css';
import { DiscoverOfferLinkGroup } from './offer-links/DiscoverOfferLinkGroup';
import { WidgetView } from './widgets/WidgetView';

/** The categories, and on a panel below them what the bank recommends to this client. */
export function BuiltInLanding() {
  // Zero until ActionCard calls the setter; a reported height of 200 then gives a topY of -200.
  const [tilesHeight, setTilesHeight] = useState(0);
  return (
    <div className={frame.discoverContainer}>
      <div style={{ touchAction: 'none' }}>
        <ActionCard setOffsetHeight={setTilesHeight} />
        <ScrollWrap topY={-tilesHeight}>
          <div className={styles.discoverContentWrapper}>
            <WidgetView />
            <DiscoverOfferLinkGroup />
          </div>
        </ScrollWrap>
      </div>
    </div>
  );
}
