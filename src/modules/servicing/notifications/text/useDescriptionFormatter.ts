import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { VariantUtils } from '@/services/formatting/VariantUtils';
import { applyLinkPairs, linkifyEmails, linkifyPhoneNumbers } from './linkify';

const FORM_TAGS = ['input', 'textarea', 'button', 'select'];

/** Turns the elements of that name into visible text. */
function escapeTag(html: string, tag: string): string {
  return html
    .replace(new RegExp(`<${tag}([^>]*)>(.*?)</${tag}>`, 'gi'), `&lt;${tag}$1&gt;$2&lt;/${tag}&gt;`)
    .replace(new RegExp(`<${tag}([^>]*)>`, 'gi'), `&lt;${tag}$1&gt;`);
}

type Described = Pick<InboxNotification, 'description' | 'linkInfo' | 'routeInfo'>;

export function useDescriptionFormatter() {
  const { getMarket } = useEnvContext();

  /** The notice's text with its links and without form controls; not yet sanitised. */
  const formatDescription = ({ description, linkInfo, routeInfo }: Described): string => {
    const phonePattern = VariantUtils.getPhoneNumberRegex(getMarket());
    let html = linkifyEmails(linkifyPhoneNumbers(description ?? '', phonePattern));
    for (const pairs of [linkInfo, routeInfo]) {
      if (pairs) html = applyLinkPairs(pairs, html);
    }
    return FORM_TAGS.reduce(escapeTag, html);
  };

  return { formatDescription };
}
