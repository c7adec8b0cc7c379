/**
 * Shapes the client's payees, their groups and buttons, and the answer that brings them. Each
 * constant object shares its name with a type derived from its values, so a new entry in the
 * object widens the type as well.
 */
export const QuickActionPosition = {
  BOTTOM_LEFT: 'bottomLeft',
  BOTTOM_RIGHT: 'bottomRight',
  TOP_RIGHT: 'topRight',
} as const;
export type QuickActionPosition = (typeof QuickActionPosition)[keyof typeof QuickActionPosition];

export const QuickActionVariant = {
  OUTLINE_PRIMARY: 'outlinePrimary',
  LIGHT_PRIMARY: 'lightPrimary',
  TEXT: 'text',
} as const;
export type QuickActionVariant = (typeof QuickActionVariant)[keyof typeof QuickActionVariant];

/** A button of the payee's drawer. */
export interface MyPayeeQuickAction {
  position: QuickActionPosition;
  variant?: QuickActionVariant;
  color?: string;
  title?: string;
  link?: string;
}

interface MyPayeeConfigItem {
  /** A name of `DynamicIconMap`. */
  icon?: string;
  fieldName?: string;
  fieldValue?: string;
}

export interface MyPayee {
  title?: string;
  description?: string;
  accountNumber?: string;
  link?: string;
  displayGroupType?: string;
  filterType?: string;
  quickActions?: MyPayeeQuickAction[];
  configList?: MyPayeeConfigItem[];
}

/** The button under the list of one sub-tab. */
export interface MyPayeeListAction {
  tabKey?: string;
  title?: string;
  link?: string;
}

export interface MyPayeeGroup {
  payeeList: MyPayee[];
  /**
   * Unlike the optional field of `MyPayee`, this must be written out, even as undefined.
   */
  displayGroupType: string | undefined;
  filterType: string;
}

export interface MyPayeesResponse {
  /**
   * Null may come as well as nothing, and a destructuring default covers only the latter.
   */
  payees?: MyPayee[] | null;
  quickActions?: MyPayeeListAction[] | null;
  tabs?: string[] | null;
}
