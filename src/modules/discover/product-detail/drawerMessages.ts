/*
 * Describes the two messages the drawer understands and picks the shape to check by their type.
 * Because show must be exactly true, a message with false fails the check and is not a request to
 * close.
 */
import { z } from 'zod';
import { analyticsInputSchema } from '../analytics/discoverEvents';
import { optionalText } from '../records/wireFields';

export const MethodType = { SHOW_PDP_PAGE: 'showPDPPage', QJD_ANALYTICS_EVENT: 'qjdAnalyticsEvent' } as const;

/** What the bank's pages, and the module itself, may ask of the drawer. */
export const drawerMessageSchema = z.discriminatedUnion('type', [
  z.object({
    type: z.literal(MethodType.SHOW_PDP_PAGE),
    data: z.object({
      show: z.literal(true),
      pdpUrl: optionalText,
      ssoUrl: optionalText,
      ctaLabel: optionalText,
      pdpTitle: optionalText,
    }),
  }),
  z.object({ type: z.literal(MethodType.QJD_ANALYTICS_EVENT), data: analyticsInputSchema }),
]);
