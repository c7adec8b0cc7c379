/** A card of a settings page. Titles and descriptions are keys of texts, or the back end's own words. */
export interface ServiceEntry {
  title?: string;
  description?: string;
  /** May hold markup. */
  subTitle?: string;
  leftIcon?: string;
  rightIcon?: string;
  /** The capability of the device that it needs. */
  onCondition?: string;
  link?: string;
}

export interface ServiceCategory extends Omit<ServiceEntry, 'subTitle'> {
  id?: string;
  tabTitle?: string;
  /** The back end spells it so. */
  entrys?: readonly ServiceEntry[];
}

/** A round button of the landing. */
export interface ServiceItem {
  iconName: string;
  label: string;
  url: string;
  /** A relationship manager may use it. */
  rmEnable?: boolean;
}

interface ServiceQuickAction {
  title: string;
  description: string;
  link: string;
}

/** A group of the landing, or of settings pages. */
export interface Service {
  id?: string;
  title: string;
  innerTitle?: string;
  innerTitleIconName?: string;
  leftIcon?: string;
  secondaryAction?: { title: string; link: string };
  quickActions?: readonly ServiceQuickAction[];
  serviceItems?: readonly ServiceItem[];
  categories?: readonly ServiceCategory[];
}
