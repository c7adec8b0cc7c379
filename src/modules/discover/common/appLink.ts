import { APP_SCHEME } from '@/services/navigation/universalLink';

/** Such a link is for the router; any other is a page of the web. */
export const isAppLink = (link: string) => link.startsWith(APP_SCHEME);
