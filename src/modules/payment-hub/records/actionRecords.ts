export interface PaymentTerms {
  title?: string;
  notes?: string[];
  info?: string;
}

interface PaymentSubMenuItem {
  title?: string;
  /** A name of `DynamicIconMap`. */
  icon?: string;
  link?: string;
}

export interface PaymentSubMenu {
  title?: string;
  description?: string;
  list?: PaymentSubMenuItem[];
  terms?: PaymentTerms;
}

export interface PaymentNavigationItem extends PaymentSubMenuItem {
  /** Opens in place of the link. */
  subMenu?: PaymentSubMenu;
  isNew?: boolean;
  iconUrl?: string;
  'data-analytics-id'?: string;
}

interface ManageLinkAction {
  title?: string;
  link?: string;
}

export interface ManageLinkGroup {
  title?: string;
  quickActions?: ManageLinkAction[];
}

export interface ActionsData {
  navigationList?: PaymentNavigationItem[] | null;
  subNavigationList?: PaymentNavigationItem[] | null;
  manageLinks?: ManageLinkGroup[] | null;
  /** Absent, the usual tabs are shown; null, none. */
  tabs?: string[] | null;
}
