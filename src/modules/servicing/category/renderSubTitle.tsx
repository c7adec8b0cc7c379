import type { ReactNode } from 'react';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import type { ServiceEntry } from '../stores/serviceRecords';

const ELEMENT_PAIR = /<([A-Za-z][A-Za-z\d]*)\b[^>]*>.*?<\/\1>/;

/** A subtitle with a pair of tags is markup; any other is shown as it stands. */
export function renderSubTitle({ subTitle }: ServiceEntry): ReactNode {
  if (!subTitle || typeof subTitle !== 'string') return undefined;
  return ELEMENT_PAIR.test(subTitle) ? <SafeHtml tag="span" html={subTitle} /> : subTitle;
}
