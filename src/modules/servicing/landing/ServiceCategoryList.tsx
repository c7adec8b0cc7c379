/*
 * Lists a group's entries and decides where a click on one leads. Entries that the device lacks or
 * the configuration switches off are filtered out before drawing. A click then either raises the
 * refusal dialog, for a manager on a disabled entry, or goes through follow, which records the
 * entry in the servicing store and picks the destination. The disclosure entry takes one more
 * step, a dialog that must be confirmed before its page opens.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { DisclosureIllustration } from '@/assets/servicing/illustrations';
import { Dialog } from '@/design-system/dialog/Dialog';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { bankPages } from '../bankPages';
import { centredDialog } from '../common/dialogPlacement';
import { RmErrorDialog } from '../common/RmErrorDialog';
import { findServiceIcon } from '../common/serviceIconMap';
import { useIsRmUser } from '../common/useIsRmUser';
import { useIsSorvikDisabled } from '../sorvik/SorvikGuard';
import type { ServiceCategory } from '../stores/serviceRecords';
import { useServicingStore } from '../stores/useServicingStore';
import styles from './ServiceGroup.module.css';
import { useDeviceCapabilities } from './useDeviceCapabilities';
import { useServiceText } from './useServiceText';

interface ServiceCategoryListProps {
  categories?: readonly ServiceCategory[];
  serviceId: string;
  entryClassName?: string;
}

/** The entries of a group: each leads to a page, out of the application, or to its own settings. */
export function ServiceCategoryList({
  categories = [],
  serviceId,
  entryClassName,
}: ServiceCategoryListProps) {
  const word = useServiceText();
  const { goto } = useRouterDirection(useNavigate());
  const { open } = useBrowser();
  const { isAvailable } = useDeviceCapabilities();
  const isManager = useIsRmUser();
  const isSorvikDisabled = useIsSorvikDisabled();
  // The online guide has one address for wide screens and one for narrow ones, so the entry's own
  // link serves just to show that there is one.
  const guide = useIsDesktopWidth() ? bankPages.desktopGuide : bankPages.mobileGuide;
  const [isRefused, setRefused] = useState(false);
  // Undefined means that the dialog is closed. An empty string means that it is open for an entry
  // without a link.
  const [disclosureLink, setDisclosureLink] = useState<string>();

  // The order of the cases matters. Settings of its own win over a link, and the disclosure and
  // the guide must come before the test for "http", or their outside addresses would open
  // directly. An address such as "/fxRates" goes to the router. An entry with neither settings nor
  // link is just recorded as active, which is enough for "about", as the landing opens its drawer
  // on that id.
  const follow = (category: ServiceCategory) => {
    const { id, entrys, link } = category;
    useServicingStore.getState().setActiveCategory(category);
    if (entrys?.length) goto(`/settings/${serviceId}/${id}`);
    else if (id === 'disclosure') setDisclosureLink(link ?? '');
    else if (link && id === 'onlineGuide') open(guide);
    else if (link?.startsWith('http')) open(link);
    else if (link) goto(link);
  };

  // An entry is hidden when its onCondition isn't met. Sorvik is hidden altogether when it is
  // switched off, whereas a manager sees it disabled.
  const shown = categories.filter(
    (category) => isAvailable(category) && !(category.id === 'sorvik' && isSorvikDisabled),
  );
  return (
    <div>
      {shown.map((category) => {
        const isDisabled = category.id === 'sorvik' && isManager;
        // The title stands in as key where an entry has no id. The entry is marked with
        // aria-disabled and keeps its click handler, since the click is what brings up the
        // explanation.
        return (
          <EntryCard
            key={category.id ?? category.title}
            className={joinClasses(entryClassName, isDisabled && styles.disabledEntry)}
            title={word(category.title)}
            description={word(category.description)}
            leftIcon={findServiceIcon(category.leftIcon)}
            rightIcon={findServiceIcon(category.rightIcon)}
            aria-disabled={isDisabled}
            onClick={() => (isDisabled ? setRefused(true) : follow(category))}
          />
        );
      })}
      <RmErrorDialog showDialogError={isRefused} onClose={() => setRefused(false)} />
      <DisclosureDialog link={disclosureLink} onClose={() => setDisclosureLink(undefined)} />
    </div>
  );
}

function DisclosureDialog({ link, onClose }: { link: string | undefined; onClose: () => void }) {
  const { t } = useTranslation(undefined, {
    keyPrefix: 'pages.landing.sections.otherlinks.disclosure.dialog',
  });
  const { open } = useBrowser();
  // Closing first clears the parent's state, but link is the value this render was given, so it is
  // still there to open. With an empty link the dialog just closes.
  const proceed = () => {
    onClose();
    if (link) open(link);
  };
  // Open is tested against undefined, not for truth, so that an empty link still shows the dialog.
  return (
    <Dialog
      {...centredDialog}
      overlayClassName={styles.disclosureDialog}
      isOpen={link !== undefined}
      icon={<DisclosureIllustration aria-hidden />}
      title={t('title')}
      content={t('content')}
      dialogAriaLabel="Disclosure Dialog"
      enableKeyboardNavigation
      onClose={onClose}
      actions={[
        { label: t('back'), type: 'overlaySecondary', onClick: onClose },
        { label: t('proceed'), type: 'overlayPrimary', onClick: proceed },
      ]}
    />
  );
}
