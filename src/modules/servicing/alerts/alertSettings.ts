/*
 * Holds the model of the alerts page and its translation from and to the grouped shape of the back
 * end. The two row lists drive both the drawing of the switches and the search for changes, so a
 * flag that is missing from them is neither shown nor compared. Reading fills every gap, which
 * lets the rest of the page count on five real booleans.
 */
import type { ComponentType } from 'react';
import { At } from '@/icons/At';
import type { IconProps } from '@/icons/IconProps';
import { Lightbulb } from '@/icons/Lightbulb';
import { MenuIconServices } from '@/icons/MenuIconServices';
import { PhoneCall } from '@/icons/PhoneCall';
import { Remit } from '@/icons/Remit';

type ChannelField = 'pushNotification' | 'emailAlerts';
type TypeField = 'marketInsights' | 'systemNotification' | 'transactions';

/** What the back end tells and takes. */
export interface ManageNotificationSettings {
  /**
   * Groups and flags are optional because an answer may leave them out.
   */
  alert?: Partial<Record<ChannelField, boolean>>;
  notificationFor?: Partial<Record<TypeField | 'secureMail' | 'corporateAction', boolean>>;
}

/** The page's switches. */
export type AlertChoices = Record<ChannelField | TypeField, boolean>;

/**
 * Ties a switch to its flag. The two names may differ: the row `service` switches
 * `systemNotification`.
 */
interface AlertRow {
  /** Names its texts. */
  id: string;
  Icon: ComponentType<IconProps>;
  field: keyof AlertChoices;
}

export const alertChannels: readonly AlertRow[] = [
  { id: 'mobile', Icon: PhoneCall, field: 'pushNotification' },
  { id: 'email', Icon: At, field: 'emailAlerts' },
];

export const alertTypes: readonly AlertRow[] = [
  { id: 'marketInsights', Icon: Lightbulb, field: 'marketInsights' },
  { id: 'service', Icon: MenuIconServices, field: 'systemNotification' },
  { id: 'transactions', Icon: Remit, field: 'transactions' },
];

/** A missing flag is off. Where the back end holds nothing of a whole group, the client starts from the bank's choice. */
export function readAlertChoices({
  alert = { pushNotification: true, emailAlerts: true },
  notificationFor = { marketInsights: true },
}: ManageNotificationSettings): AlertChoices {
  return {
    pushNotification: alert.pushNotification === true,
    emailAlerts: alert.emailAlerts === true,
    marketInsights: notificationFor.marketInsights === true,
    systemNotification: notificationFor.systemNotification === true,
    transactions: notificationFor.transactions === true,
  };
}

/**
 * The rest pattern collects the three kinds, which are sent even while both channels are off. The
 * two flags without a switch go out as false, whatever was loaded.
 */
export function toAlertSettings({
  pushNotification,
  emailAlerts,
  ...types
}: AlertChoices): ManageNotificationSettings {
  return {
    alert: { pushNotification, emailAlerts },
    notificationFor: { ...types, secureMail: false, corporateAction: false },
  };
}

export function hasChanges(choices: AlertChoices, loaded: AlertChoices): boolean {
  // Compares by value and not by object, so a choice that was changed and changed back counts as
  // unchanged.
  return [...alertChannels, ...alertTypes].some(({ field }) => choices[field] !== loaded[field]);
}
