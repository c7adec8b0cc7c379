/*
 * Turns one answer of the back end into a short card and a drawer with the full text. The card
 * gets the first paragraph's head, cut to length, and the drawer gets the whole notice. The open
 * flag held here joins the two: the card sets it and the drawer clears it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DXA_API_PATHS } from '../api';
import { ImportantNoticeCard } from './ImportantNoticeCard';
import { ImportantNoticeDrawer } from './ImportantNoticeDrawer';
import { type ImportantNoticeResponse, readNotice, truncateNoticeHead } from './importantNotice';
import { useDxaAnswer } from './useDxaAnswer';

/** What the bank wants everybody to know before he logs in: a card, and the whole text behind it. */
export function ImportantNotice({ isWebLayout = false }: { isWebLayout?: boolean }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.important-notice' });
  const answer = useDxaAnswer<ImportantNoticeResponse>(DXA_API_PATHS.IMPORTANT_SYSTEM_NOTICE, {
    language: 'en',
  });
  const [isOpen, setOpen] = useState(false);
  const notice = readNotice(answer);
  // Nothing is drawn while the request is pending, or when it failed or brought no readable
  // notice. The return has to stay below the hooks, which React must meet in the same order each
  // time.
  if (!notice) return null;

  return (
    <>
      <ImportantNoticeCard
        isWebLayout={isWebLayout}
        title={t(notice.isMaintenance ? 'system-maintenance' : 'important-notice')}
        content={truncateNoticeHead(notice.paragraphs[0]?.head ?? '')}
        onOpen={() => setOpen(true)}
      />
      <ImportantNoticeDrawer
        isOpen={isOpen}
        title={t(notice.isMaintenance ? 'system-maintenance' : 'important-information')}
        notice={notice}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
