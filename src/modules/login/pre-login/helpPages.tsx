/*
 * Builds the two lists of help links, each entry with a translation key, an icon and an address.
 * Some addresses come ready from clientWebPages, others are put together here from the web origin
 * or the home page. The caller passes in the width, and it changes nothing but the guide's
 * address.
 */
import type { ReactNode } from 'react';
import { ChatCircleText } from '@/icons/ChatCircleText';
import { Devices } from '@/icons/Devices';
import { ESG } from '@/icons/ESG';
import { HouseLine } from '@/icons/HouseLine';
import { Info } from '@/icons/Info';
import { MapTrifold } from '@/icons/MapTrifold';
import { ShieldVertHalfFill1 } from '@/icons/ShieldVertHalfFill1';
import { clientWebPages } from '@/modules/shared/client-footer/clientWebPages';
import { deploymentSettings } from '@/services/settings';

/**
 * Read once, when the module loads, so the settings must be in place by then.
 */
const { publicWeb } = deploymentSettings.origins;
const DESKTOP_APP_GUIDE_URL = `${clientWebPages.home}/guide-desktop.pdf`;
const MOBILE_APP_GUIDE_URL = `${clientWebPages.home}/guide-mobile.pdf`;

/**
 * Holds keys instead of finished texts, so the caller has to translate both the title and the
 * items.
 */
export interface HelpSection {
  /** The key of its title; those of the items stand beside it. */
  title: string;
  /**
   * The numbers in the keys name texts and not places: the first section shows items 1 to 4, then
   * 7 and 8, and the second shows 5 and 6. Moving an entry therefore needs no change of its key.
   */
  items: { text: string; icon: ReactNode; link: string }[];
}

/** Where the public web site helps. The guide comes in an edition for wide screens. */
export const getHelpAndAboutSections = (isDesktopWidth: boolean): HelpSection[] => [
  {
    title: 'subTitles.subTitle-1',
    items: [
      { text: 'items.item-1', icon: <Info />, link: clientWebPages.userAgreement },
      { text: 'items.item-2', icon: <Info />, link: `${publicWeb}/security-tips` },
      { text: 'items.item-3', icon: <ShieldVertHalfFill1 />, link: `${publicWeb}/fighting-fraud` },
      { text: 'items.item-4', icon: <Devices />, link: clientWebPages.privacyPolicy },
      { text: 'items.item-7', icon: <ESG />, link: `${publicWeb}/sustainability` },
      { text: 'items.item-8', icon: <HouseLine />, link: clientWebPages.home },
    ],
  },
  {
    title: 'subTitles.subTitle-2',
    items: [
      {
        text: 'items.item-5',
        icon: <MapTrifold />,
        link: isDesktopWidth ? DESKTOP_APP_GUIDE_URL : MOBILE_APP_GUIDE_URL,
      },
      { text: 'items.item-6', icon: <ChatCircleText />, link: clientWebPages.contact },
    ],
  },
];
