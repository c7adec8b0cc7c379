import { AppIcon } from '@/assets/servicing/illustrations';
import { Calendar } from '@/icons/Calendar';
import { CalendarDollar } from '@/icons/CalendarDollar';
import { Globe } from '@/icons/Globe';
import { Newspaper } from '@/icons/Newspaper';
import { Planets } from '@/icons/Planets';
import { Record as RecordIcon } from '@/icons/Record';

export interface PublicationType {
  key: string;
  /** The client has subscribed to it. */
  value: boolean;
}

/** The publications that the page can show, in its order, each with the group of its texts. */
export const marketInsightsPublications = [
  { code: 'GMO', texts: 'monthlyOutlook', Icon: Globe },
  { code: 'DNMW', texts: 'marketWatch', Icon: CalendarDollar },
  { code: 'WMV', texts: 'weeklyDigest', Icon: AppIcon },
  { code: 'DN', texts: 'dailyNotes', Icon: Planets },
  { code: 'TLMS', texts: 'longTermStudies', Icon: RecordIcon },
  { code: 'IB', texts: 'investmentBriefing', Icon: Newspaper },
  { code: 'DTI', texts: 'tradeIdeas', Icon: Calendar },
];
