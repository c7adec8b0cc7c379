/*
 * Looks up the service and category named in the address, and shows the category's entries as
 * cards below a row of tabs. If either is missing, the client is led to the landing. Once a
 * category is found the device is checked, and isAvailable decides which tabs and cards remain. A
 * press on a tab only changes the address, from which the next category is then derived.
 */
import { useEffect, useEffectEvent } from 'react';
import { Navigate, useNavigate, useParams } from 'react-router';
import { Button } from '@/design-system/button/Button';
import type { EntryCardProps } from '@/design-system/entry-card/EntryCard';
import { EntryGroup } from '@/design-system/entry-card/EntryGroup';
import { L2PageWithHeader } from '@/modules/shared/communication/L2PageWithHeader';
import { useBrowser } from '@/services/bridge/useBrowser';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { findServiceIcon } from '../common/serviceIconMap';
import { useDeviceCapabilities } from '../landing/useDeviceCapabilities';
import { useServiceText } from '../landing/useServiceText';
import { SERVICING_HOME } from '../paths';
import type { ServiceEntry } from '../stores/serviceRecords';
import { useServicingStore } from '../stores/useServicingStore';
import { renderSubTitle } from './renderSubTitle';
import styles from './Setting.module.css';

/** The entries of one category of settings, under the tabs of its service's categories. */
export function Setting() {
  const { serviceId, categoryId } = useParams();
  const word = useServiceText();
  const { goto } = useRouterDirection(useNavigate());
  const { openExternal } = useBrowser();
  const { servicingData, systemData } = useServicingStore();
  const { check, isAvailable, isHideL2EntryLeftIcon } = useDeviceCapabilities();
  // If both lists hold the same id, the entry from servicingData wins.
  const service = [...servicingData, ...systemData].find(({ id }) => id === serviceId);
  const category = service?.categories?.find(({ id }) => id === categoryId);

  const checkDevice = useEffectEvent(() => void check());
  // Runs again when another category is shown, and not at all for an address that is about to
  // redirect.
  useEffect(() => {
    if (category) checkDevice();
  }, [category]);

  // This return has to stay below the hooks, which React needs in the same order on each render.
  // With replace, going back doesn't land on the bad address again.
  if (!service || !category) return <Navigate to={SERVICING_HOME} replace />;

  const toCard = (entry: ServiceEntry): EntryCardProps => {
    const { link = '' } = entry;
    const rightIcon = findServiceIcon(entry.rightIcon);
    // Without a right icon the key is left out altogether, not passed as undefined.
    return {
      leftIcon: isHideL2EntryLeftIcon ? undefined : findServiceIcon(entry.leftIcon),
      title: word(entry.title),
      description: word(entry.description),
      customContent: renderSubTitle(entry),
      ...(rightIcon ? { rightIcon } : {}),
      onClick: () => (link.startsWith('https') ? openExternal(link) : goto(link)),
    };
  };
  // Tabs replace the history entry, so going back leaves the page instead of walking through the
  // tabs visited.
  const showTab = (id = '') =>
    goto(`/settings/${serviceId}/${id}`, {
      replace: true,
      state: { transitionDirection: TransitionDirection.None },
    });

  // A category without entrys gets no tab, while one with an empty list still can.
  const tabs = service.categories?.filter((tab) => tab.entrys && isAvailable(tab));
  const cards = category.entrys?.filter(isAvailable).map(toCard) ?? [];
  return (
    <L2PageWithHeader backLabel={word(service.title)}>
      <div className={styles.navButtons}>
        {tabs?.map(({ id, title, tabTitle }) => (
          <Button
            key={id ?? title}
            ref={id === categoryId ? bringToLeftEdge : undefined}
            type="button"
            variant={id === categoryId ? 'lightPrimary' : 'lightSecondary'}
            className={id === categoryId ? styles.bluePrimary : styles.blueSecondary}
            aria-pressed={id === categoryId}
            onClick={() => showTab(id)}
          >
            {word(tabTitle || title)}
          </Button>
        ))}
      </div>
      <div className={styles.settingBody}>
        {cards.length > 0 && <EntryGroup aria-label={word(category.title)} entryCardList={cards} />}
      </div>
    </L2PageWithHeader>
  );
}

/**
 * Being defined outside the component, it is the same function on each render, so React calls it
 * when a tab becomes the chosen one and not on every render. On detaching it gets null and does
 * nothing.
 */
function bringToLeftEdge(tab: HTMLButtonElement | null): void {
  const row = tab?.parentElement;
  // A tab at 180 in a row with a padding of 16 scrolls the row to 164, so the padding stays
  // visible. An unreadable padding counts as 0.
  if (row) row.scrollLeft = tab.offsetLeft - (Number.parseFloat(getComputedStyle(row).paddingLeft) || 0);
}
