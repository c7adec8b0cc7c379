/*
 * Draws one group of links as a card: a header with an optional secondary link, a row of quick
 * actions and the list of entries. The card handles the first two by plain navigation inside the
 * application, while ServiceCategoryList decides for the entries.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { SimpleCard } from '@/design-system/cards/SimpleCard';
import { clickWithKey } from '@/design-system/keyboard/clickWithKey';
import { createUuid } from '@/services/crypto/createUuid';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { findServiceIcon } from '../common/serviceIconMap';
import type { Service } from '../stores/serviceRecords';
import { ServiceCategoryList } from './ServiceCategoryList';
import styles from './ServiceGroup.module.css';
import { useServiceText } from './useServiceText';

/** A group of links on a card. */
export function ServiceGroup({ serviceData }: { serviceData: Service }) {
  // The id becomes part of the address of an entry's own settings: group "otherlinks" and entry
  // "mine" give /settings/otherlinks/mine.
  const { id = '', title, leftIcon, secondaryAction, quickActions, categories } = serviceData;
  const word = useServiceText();
  const { goto } = useRouterDirection(useNavigate());
  // The initialiser runs once for each mounted group, so the id stays the same over renders and
  // differs between groups. Calling createUuid in the body would give the button a new id at each
  // render.
  const [analyticsId] = useState(() => `sorvik_${createUuid()}`);

  return (
    <section className={styles.card}>
      <div className={styles.serviceGroupHeader}>
        {findServiceIcon(leftIcon)}
        <h2>{word(title)}</h2>
        {secondaryAction && (
          <button
            type="button"
            className={styles.secondaryLink}
            data-analytics-id={analyticsId}
            onClick={() => goto(secondaryAction.link)}
          >
            {word(secondaryAction.title)}
          </button>
        )}
      </div>
      <ServiceQuickActions quickActions={quickActions} />
      <ServiceCategoryList categories={categories} serviceId={id} entryClassName={styles.otherLinksEntry} />
    </section>
  );
}

function ServiceQuickActions({ quickActions }: Pick<Service, 'quickActions'>) {
  const word = useServiceText();
  const { goto } = useRouterDirection(useNavigate());
  // This return has to stay below the hooks, which React needs in the same order at each render.
  // It also keeps an empty scrolling row off the card.
  if (!quickActions?.length) return null;
  // SimpleCard is made a button by hand here: the role, the tab stop and the key handler belong
  // together, and without them the card would answer to the mouse alone. Titles serve as keys, so
  // they should differ within a group.
  return (
    <div className={styles.quickActionScrollableWrapper}>
      {quickActions.map(({ title, description, link }) => (
        <SimpleCard
          key={title}
          className={styles.quickAction}
          role="button"
          tabIndex={0}
          title={word(title)}
          content={word(description)}
          onClick={() => goto(link)}
          onKeyDown={clickWithKey}
        />
      ))}
    </div>
  );
}
